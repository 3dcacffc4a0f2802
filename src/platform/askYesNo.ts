import { showAlert } from '@/platform/alert';

type Question = {
  title: string;
  message: string;
  yes: string;
  no: string;
  isDestructive?: boolean;
  /** See `AlertOptions`. */
  isPublic?: boolean;
};

/** Resolves with whether the parent has said yes. A question that is closed from elsewhere counts as a no. */
export function askYesNo({ title, message, yes, no, isDestructive, isPublic }: Question): Promise<boolean> {
  return new Promise(resolve =>
    showAlert(
      title,
      message,
      [
        { text: yes, style: isDestructive ? 'destructive' : 'default', onPress: () => resolve(true) },
        { text: no, style: 'cancel', onPress: () => resolve(false) },
      ],
      { cancelable: false, isPublic },
    ),
  );
}
