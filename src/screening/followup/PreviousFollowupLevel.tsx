/*
 * Shows the earlier levels of an item as checkbox rows that have no press handler. earlierLevels
 * groups the responses and orders the groups by time; one block is drawn for each group.
 */
import { StyleSheet, View } from 'react-native';

import { genderBasedText, isEmpty } from '@/common/utils/text';
import { DefaultText } from '@/components/text/DefaultText';
import { earlierLevels, type Response } from '@/screening/followup/earlierLevels';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';

type Props = { prevFollowupLevel: readonly Response[]; isFemale: boolean };

/** What was answered about this item before, to read only. */
export function PreviousFollowupLevel({ prevFollowupLevel, isFemale }: Props) {
  // Hand over the responses in the service's order: a level is dated by the last response in its
  // group, so sorting them beforehand can change the order of the blocks. A null isYes shows as
  // not ticked.
  return earlierLevels(prevFollowupLevel).map(({ id, text, responses }) => (
    <View key={id} style={styles.level}>
      {!isEmpty(text) && <DefaultText style={ScreeningStyle.subQuestion}>{text}</DefaultText>}
      {responses.map(response => (
        <AnswerRow
          key={response.id}
          kind="checkbox"
          label={genderBasedText(response.followupQuestion?.text, isFemale)}
          isChosen={response.isYes === true}
          isPast
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({ level: { marginTop: 16 } });
