import { showAlert } from '@/platform/alert';

type Question = {
  title: string;
  message: string;
  no: string;
  yes: string;
  isDestructive?: boolean;
  /** See `AlertOptions`. */
  isPublic?: boolean;
};

/** Resolves with whether the parent has said yes. A question that is closed from elsewhere counts as a no. */
export function askYesNo({ title, message, no, yes, isDestructive, isPublic }: Question): Promise<boolean> {
  return new Promise(resolve =>
    showAlert(
      title,
      message,
      [
        { text: no, style: 'cancel', onPress: () => resolve(false) },
        { text: yes, style: isDestructive ? 'destructive' : 'default', onPress: () => resolve(true) },
      ],
      { cancelable: false, isPublic },
    ),
  );
}
