/*
 * Lists the links for parents whose child is referred to the local school district. It keeps no
 * state and takes no props: a press opens the address through openUrl, and the sheet around it
 * belongs to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { URLS } from '@/common/Constants';
import { DefaultText } from '@/components/text/DefaultText';
import { openUrl } from '@/services/share';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Shown in this order. The url is also the React key, so each entry needs one of its own.
 */
const ways = [
  { text: 'Search Local Public Schools', url: URLS.localPublicSchools },
  { text: 'School Evaluation Request Template', url: URLS.schoolEvaluation },
];

export function ReferToLocalSchoolDistrict() {
  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        Refer to Child Services Within Your Local School District
      </DefaultText>
      {ways.map(({ text, url }) => (
        <DefaultText
          key={url}
          size={FONT_SIZE.LARGE}
          color={Colors.themeGreen}
          style={styles.link}
          onPress={() => void openUrl(url)}
        >
          {text}
        </DefaultText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: 32 },
  title: { textAlign: 'center', marginBottom: 8 },
  link: { paddingVertical: 12, textDecorationLine: 'underline' },
});
