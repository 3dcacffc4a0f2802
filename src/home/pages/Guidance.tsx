/*
 * Lists the clinical card and two picture cards, one leading to the caregivers inside the app and
 * one opening the family support link.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { URLS } from '@/common/Constants';
import { navigateToCaregiver } from '@/common/NavigationShortcuts';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { GuidanceCard } from '@/home/pages/GuidanceCard';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';

const { MOM_SON, FAMILY, PHONE_LADY, PHONE_IMAGE } = ImageIconFiles;

/**
 * The import sits in a function, so the clinical module isn't fetched just by loading this page's
 * module. The wrapper is made once at module level; made during render, it would be a new
 * component type each time and lose its state.
 */
const EisCard = lazyScreen(() => import('@/clinical/screens').then(m => m.EisCard));

/** Where a family finds help outside the app. */
export function Guidance({ navigation }: ScreenProps<RootRoutes, 'ResourcesEntry'>) {
  // The navigation object is handed to the shortcut, while the link goes through openLink, whose
  // result is dropped with void because the press handler has no use for it.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <EisCard card="guidance" />
      <GuidanceCard
        label="Caregivers"
        icon={MOM_SON}
        iconRight={FAMILY}
        bgColor={Colors.themeSkyBlue}
        onClick={() => navigateToCaregiver(navigation)}
      />
      <GuidanceCard
        label="Family Support"
        icon={PHONE_LADY}
        iconRight={PHONE_IMAGE}
        bgColor={Colors.cumulus}
        onClick={() => void openLink(URLS.familySupport, true)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { padding: 16, paddingBottom: 80 },
});
