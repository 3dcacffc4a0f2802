/*
 * Lays out the page that tells where the milestones come from: title, paragraphs, then a sideways
 * row of team cards. All words and photos come from one record of PoweredByConst, so a member is
 * added or dropped there and not here.
 */
import { ScrollView, View } from 'react-native';

import { ImageComponent } from '@/components/media/ImageComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { PageTitle } from '@/milestones/research/PageTitle';
import { Paragraphs } from '@/milestones/research/Paragraphs';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles as styles } from '@/milestones/research/poweredByStyles';

/**
 * Taken once, when the module loads; the component has no state or props and draws the same thing
 * at each render.
 */
const texts = PoweredByConst.poweredBy1;

/** Where the milestones come from. */
export function PoweredBy1() {
  // Each card is keyed by its name, so two members may not share one. The row's style has a margin
  // of -24 and its content a padding of 24: the cards scroll to the screen's edges, yet the first
  // one starts in line with the text.
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <Paragraphs parts={texts.context} />
      <DefaultText accessibilityRole="header" style={[styles.name, styles.section]}>
        {texts.team}
      </DefaultText>
      <ScrollView
        horizontal
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={styles.teamList}
        contentContainerStyle={styles.team}
      >
        {texts.clinicTeamList.map(({ image, name, profession }) => (
          <View key={name} style={styles.member}>
            <ImageComponent source={{ uri: image }} style={styles.photo} />
            <DefaultText style={styles.name}>{name}</DefaultText>
            <DefaultText style={styles.profession}>{profession}</DefaultText>
          </View>
        ))}
      </ScrollView>
    </>
  );
}
