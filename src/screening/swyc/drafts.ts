import { createShared } from '@/common/createShared';
import { storage } from '@/platform/storage';
import type { Page } from '@/screening/swyc/page';

type Drafts = { assessmentId: string; pages: Readonly<Record<number, Page | undefined>> };

const drafts = createShared<Drafts | null>(null);

/** What the parent had filled in before they left the page, or the app was closed. */
export async function readDraft(assessmentId: string, section: number): Promise<Page | undefined> {
  if (!drafts.get()) {
    const kept = await storage.getItem('screeningDraft').catch(() => null);
    drafts.set(JSON.parse(kept ?? 'null'));
  }
  const kept = drafts.get();
  return kept?.assessmentId === assessmentId ? kept.pages[section] : undefined;
}

/** Without a page the draft is forgotten: the service has it. Only one screening at a time has drafts. */
export function keepDraft(assessmentId: string, section: number, page?: Page): void {
  const kept = drafts.get();
  const pages = kept?.assessmentId === assessmentId ? kept.pages : {};
  const next = { assessmentId, pages: { ...pages, [section]: page } };
  drafts.set(next);
  storage.setItem('screeningDraft', JSON.stringify(next)).catch(console.error);
}
