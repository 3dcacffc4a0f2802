import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useLatest } from '@/common/useLatest';
import { useOnFocus } from '@/common/useOnFocus';
import { DefaultText } from '@/components/DefaultText';
import { ImageIcon } from '@/components/ImageIcon';
import { askYesNo } from '@/platform/askYesNo';
import { nameScreen } from '@/platform/sessionRecording';
import { Colors } from '@/theme/Colors';

type Header = {
  title: string;
  /** One question or page back; without it there is no arrow. */
  onBack?: () => void;
  onCancel: () => void;
  /** For session recording */
  screenName: string;
};

/** The green header of a questionnaire: the arrow leads through the questions, "Cancel" out of them. */
export function useQuestionnaireHeader({ title, onBack, onCancel, screenName }: Header) {
  const navigation = useNavigation<Navigation<ScreeningRoutes>>();
  const latest = useLatest({ onBack, onCancel });
  const hasBack = onBack !== undefined;

  useOnFocus(() => nameScreen(screenName));

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerLeft: () =>
        hasBack ? (
          <ImageIcon
            source={ImageIconFiles.BACK_BUTTON_ROUND}
            style={styles.arrow}
            accessibilityLabel="Back"
            onPress={() => latest.current.onBack?.()}
          />
        ) : null,
      headerRight: () => (
        <DefaultText color={Colors.white} style={styles.cancel} onPress={() => latest.current.onCancel()}>
          Cancel
        </DefaultText>
      ),
    });
  }, [navigation, title, hasBack]);
}

export function askToTerminate(): Promise<boolean> {
  return askYesNo({
    title: 'Alert..!!!',
    message: 'Are you sure you want to terminate the Test',
    no: 'No',
    yes: 'Yes',
  });
}

const styles = StyleSheet.create({ arrow: { tintColor: Colors.white }, cancel: { padding: 14 } });
