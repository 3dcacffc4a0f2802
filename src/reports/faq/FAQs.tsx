/*
 * Shows a searchable list of questions of one type. useFaqs supplies the entries, the typed text
 * narrows them on each render, and FAQItem draws what remains. Typing loads nothing, since the
 * search runs over the entries already there.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useOnFocus } from '@/common/useOnFocus';
import { InputContainer } from '@/components/form/InputContainer';
import { IconComponent } from '@/components/icon/IconComponent';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { nameScreen } from '@/platform/sessionRecording';
import { FAQItem } from '@/reports/faq/FAQItem';
import { searchFaqItems } from '@/reports/faq/searchFaqItems';
import { useFaqs } from '@/reports/faq/useFaqs';
import { Colors } from '@/theme/Colors';
import { IconType } from '@/theme/StyleMetrics';

type Props = {
  /** `Enums.FaqTypeChoice` */
  type: number;
  /** Told at each visit. */
  setFromTab?: () => void;
};

/** Questions and answers of one kind, found by the words of the question. */
export function FAQs({ type, setFromTab }: Props) {
  const [searched, setSearched] = useState('');
  const { data: faqs, failure, reload } = useFaqs(type);
  // Tied to focus and not to mounting, so that returning to a screen that stayed mounted counts as
  // a visit too.
  useOnFocus(() => {
    setFromTab?.();
    nameScreen('FAQs');
  });

  // Missing data shows the waiting view with its retry, whereas an empty result is still a list,
  // just without rows. Keys by id keep the open state with its question while the search shifts
  // positions. Handled taps let a question open at once while the keyboard is up.
  return (
    <View style={styles.page}>
      <InputContainer
        value={searched}
        onChange={text => setSearched(text.toLowerCase())}
        // Android doubles letters that are changed while a word is being typed.
        autoCapitalize="none"
        placeholder="Search"
        append
        style={styles.search}
      >
        <IconComponent type={IconType.MaterialIcons} name="search" size={24} color={Colors.black} />
      </InputContainer>
      {faqs ? (
        <FlatList
          data={searchFaqItems(faqs, searched)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <FAQItem question={item.question ?? ''} answer={item.answer ?? ''} />}
          keyboardShouldPersistTaps="handled"
        />
      ) : (
        <LoadWaiting what="the questions" failure={failure} onRetry={reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  search: { padding: 16, marginBottom: 0 },
});
