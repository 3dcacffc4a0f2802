/*
 * Lays a centred sentence over its parent and opens the milestones when pressed anywhere on it.
 */
import { StyleSheet } from 'react-native';

import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The three pieces form one sentence, with the middle one styled as a link. The spaces between
 * them are added in the code, so the texts need none at their ends.
 */
const { text1, text2, text3 } = TextConstant.DevTrendEmpStateText;

/** Nobody has recorded milestones lately, so there is nothing to draw. */
export function DevTrendEmptyState({ navigation }: { navigation: Navigation }) {
  return (
    <Touchable
      onPress={() => navigateToMilestones(navigation)}
      accessibilityLabel={`${text1} ${text2} ${text3}`}
      style={styles.layer}
    >
      <DefaultText size={FONT_SIZE.LARGE} style={styles.text}>
        {`${text1} `}
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} color={Colors.themeGreen} style={styles.link}>
          {text2}
        </DefaultText>
        {` ${text3}`}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Absolute filling takes the layer out of the layout, so the parent gets its height from something
 * else, such as a picture.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    minHeight: 230,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
  },
  text: { textAlign: 'center', lineHeight: 24 },
  link: { textDecorationLine: 'underline' },
});
