import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Welcome } from '@/assets/Images';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/DefaultText';
import { Disclaimer } from '@/components/Disclaimer';
import { PillButtonPrimary } from '@/components/PillButtonPrimary';
import { ClinicInvitationSheet } from '@/home/ClinicInvitationSheet';
import { TopHeader } from '@/home/header/TopHeader';
import { useIsHomeUnderHeader } from '@/home/header/useDashboardHeader';
import { homeTexts } from '@/home/homeTexts';
import { HomeDoors } from '@/home/sections/HomeDoors';
import { useStoredDeepLink } from '@/home/useStoredDeepLink';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = { navigation: Navigation };

/** The first tab: the selected child, and the doors to what can be done today. */
export function HomeDashboard({ navigation }: Props) {
  const page = useRef<ScrollView>(null);
  const isUnderHeader = useIsHomeUnderHeader();
  useScrollToTop(page);
  useStoredDeepLink(navigation);

  return (
    <>
      <ScrollView ref={page} showsVerticalScrollIndicator={false}>
        <View style={styles.hero}>
          {!isUnderHeader && <TopHeader />}
          <Greeting navigation={navigation} />
        </View>
        <HomeDoors navigation={navigation} />
        <Disclaimer />
      </ScrollView>
      <ClinicInvitationSheet />
    </>
  );
}

function Greeting({ navigation }: Props) {
  const child = useStoreState(state => state.child);
  const parent = useStoreState(state => state.currentUser?.firstName);

  return (
    <View style={styles.greeting}>
      <View style={styles.row}>
        <View style={styles.words}>
          <DefaultText lines={1} type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} color={Colors.white}>
            {homeTexts.hello(parent)}
          </DefaultText>
          <DefaultText lines={3} isSensitive size={FONT_SIZE.XX_LARGE} color={Colors.white} accessibilityRole="header">
            {homeTexts.question(child.firstName)}
          </DefaultText>
        </View>
        <Picture source={Welcome.PROMOTE_GROWTH} resizeMode="contain" style={styles.picture} />
      </View>
      <PillButtonPrimary
        text={homeTexts.milestones}
        bgColor={Colors.white}
        textColor={Colors.themeGreen1}
        onPress={() => navigateToMilestones(navigation)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { backgroundColor: Colors.themeGreen1, borderBottomLeftRadius: 17, borderBottomRightRadius: 17 },
  greeting: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 6 },
  picture: { width: 120, height: 120 },
});
