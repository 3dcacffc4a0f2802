import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { Layer } from '@/components/layer/Layer';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  /** What is asked. */
  children: ReactNode;
  yes: { text: string; onPress: () => void };
  no: { text: string; onPress: () => void };
  disabled: boolean;
  /** The sheet that follows a no. */
  sheet: ReactNode;
};

/** A question of the app over everything else, with a yes and a no. */
export function PromptPage({ title, children, yes, no, disabled, sheet }: Props) {
  const { top, bottom } = useSafeAreaInsets();

  return (
    // Only an answer ends it.
    <Layer onBack={() => undefined} accessibilityLabel={title} isPage>
      {/* Takes the first focus: neither answer is suggested. */}
      <View tabIndex={-1} style={styles.fill}>
        <ScrollView contentContainerStyle={[styles.page, { paddingTop: 32 + top, paddingBottom: 24 + bottom }]}>
          {children}
          <ButtonPrimary {...yes} disabled={disabled} allowBtnShadow={false} />
          <Touchable onPress={no.onPress} disabled={disabled} style={styles.no}>
            <DefaultText color={Colors.textCol}>{no.text}</DefaultText>
          </Touchable>
        </ScrollView>
      </View>
      {sheet}
    </Layer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 20,
    backgroundColor: Colors.white,
  },
  no: { minWidth: 120, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
