/** What one child's family has read of a day's plan */
export interface PlanReading {
  childId: string;
  date: string;
  isTipSeen: boolean;
  isArticleSeen: boolean;
}

/** A strip that the operator puts over all tabs, over the home, or on top for something new */
export interface Banner {
  id: string;
  place: 'maintenance' | 'profile' | 'newFeature';
  bannerTitle: string;
  alertTitle: string | null;
  alertDescription: string | null;
  bannerCta: string | null;
  /** a path of this backend such as /pages/terms, or a whole address */
  url: string | null;
  /** the users who have followed it */
  clickedBy: string[];
}
