import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { useLatest } from '@/common/useLatest';
import { useOnFocus } from '@/common/useOnFocus';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { askYesNo } from '@/platform/askYesNo';
import { nameScreen } from '@/platform/sessionRecording';
import { useStoreState } from '@/store/hooks';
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

  const childId = useStoreState(state => state.child.id);
  const [askedAbout] = useState(childId);
  // That child's record has been closed to the user: the questions are about nobody else.
  useEffect(() => {
    if (childId !== askedAbout) navigation.goBack();
  }, [navigation, childId, askedAbout]);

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
