import modifyFavRead, {
  type APIsArticlesModifyFavMutation,
} from '@/library/operations/__generated__/APIsArticlesModifyFavMutation.graphql';
import { showAlert } from '@/platform/alert';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';

type Marks = { readonly isSaved: boolean; /** Nothing where a page doesn't know it. */ readonly isRead?: boolean };

/** The service takes both marks of an article together, so they are remembered together. */
const articleMarks = createChanges<Partial<Marks>>();

type Options = {
  articleId: string;
  /** What the service has given */
  record: object;
  /** As the record has them */
  marks: Marks;
  onSaved?: (before: Marks) => void;
};

/** Whether the parent keeps an article and has read it, for this child, and the ways to change that. */
export function useArticleMarks({ articleId, record, marks, onSaved }: Options) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const userId = useStoreState(state => state.currentUser?.id);
  const place = { childId, id: articleId };
  const now: Marks = { ...marks, ...articleMarks.useValue(place, record) };

  const change = (pressed: Partial<Marks>) => {
    const value = { ...now, ...pressed };
    void articleMarks.save(place, {
      value,
      send: () =>
        sendMutation<APIsArticlesModifyFavMutation>(modifyFavRead, {
          articleId,
          userId,
          childId,
          modifyFav: value.isSaved,
          ...(marks.isRead !== undefined && { modifyRead: value.isRead }),
        }),
      stored: ({ modifyFav }) => {
        const { isSaved, isRead } = modifyFav?.interactedArticle ?? {};
        return { isSaved: isSaved ?? value.isSaved, isRead: isRead ?? value.isRead ?? false };
      },
      onSaved: () => onSaved?.(now),
      onFailed: ({ message }) => showAlert('Error', message),
    });
  };

  return {
    isSaved: now.isSaved,
    isRead: now.isRead ?? false,
    toggleSaved: () => change({ isSaved: !now.isSaved }),
    toggleRead: () => change({ isRead: !now.isRead }),
  };
}
