/** A child's record as the service gives it; which members are there depends on the query. */
export type Child = {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  /** YYYY-MM-DD */
  dob?: string | null;
  gender?: number | null;
  relation?: number | null;
  races?: number | null;
  weight?: number | null;
  isLowBirthWeight?: boolean | null;
  isParentsAsd?: boolean | null;
  /** `Enums.SiblingsASDRelation` */
  isSiblingAsd?: number | null;
  isBirthPremature?: boolean | null;
  birthPrematureWeek?: number | null;
  zipcode?: string | null;
  isArchived?: boolean | null;
  isChildInactive?: boolean | null;
  isMilestoneActive?: boolean | null;
  hasFile?: boolean | null;
  multimediaUrls?: unknown;
  uploadChildPicUrl?: string | null;
  listChildPicUrl?: string | null;
  listChildThumbnailSmallUrl?: string | null;
  listChildThumbnailMedUrl?: string | null;
  listChildThumbnailLargeUrl?: string | null;
  createdAt?: string | null;
  institution?: { id: string; name?: string | null; mobileNumber?: string | null } | null;
  villagers?: Connection<Villager> | null;
};

export type Connection<Node> = {
  readonly edges?: ReadonlyArray<{ readonly node?: Node | null } | null> | null;
};

/** A person who shares the record of a child. */
export type Villager = {
  id: string;
  kind?: number | null;
  relation?: number | null;
  isActive?: boolean | null;
  isChildArchived?: boolean | null;
  user?: { id: string; firstName?: string | null; lastName?: string | null; email?: string | null } | null;
};

/** A member of the operator's clinical team. */
export type Clinician = {
  id: string;
  name?: string | null;
  designation?: string | null;
  displayPicture?: string | null;
  bio?: string | null;
};

/** What a new family is invited to do first. */
export type GetStartedItem = {
  id: string;
  /** `Enums.GetStartedType` */
  type?: number | null;
  title?: string | null;
  description?: string | null;
  duration?: string | null;
  frequency?: string | null;
  image?: string | null;
  video?: string | null;
  videoDescription?: string | null;
  videoButton?: string | null;
  isChecked?: boolean | null;
  /** Of all steps together */
  completedPercentage?: number | null;
  /** The parent may let the list go */
  dismiss?: boolean | null;
};

/** The signed-in user, parsed from the text of `me`. */
export type CurrentUser = {
  id: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string | null;
  zipcode?: string | null;
  countryCode?: string | null;
  race?: number | null;
  authentication_method?: number;
  child_count?: number;
  caregiver_invitation_id?: string | null;
  rating_popup_shown?: boolean;
  show_rating_popup?: boolean;
  show_tell_a_friend_popup?: boolean;
  show_security_message?: boolean;
  security_popup_shown_count?: number;
  is_show_clinical_team?: boolean;
  has_seen_mchat_video?: boolean;
  has_seen_mchatrf_video?: boolean;
  has_seen_swyc_video?: boolean;
};

/** Signs in with true, the token and whether it was a log-in; signs out without arguments. */
export type AuthHandler = (success?: boolean, token?: string, isLogin?: boolean) => void;

/** One photo or video that a media picker hands on. */
export type PickedMedia = {
  url: string;
  path: string;
  mime: string;
  /** A saved video has none. */
  filename?: string;
  sourceURL?: string;
  /** `Enums.BehaviourFileKind` */
  file_kind?: number;
  /** Not yet stored by the service. */
  isLocalmedia?: boolean;
  /** Taken from the child's saved videos. */
  isMemo?: boolean;
  id?: string;
  video_thumbnail?: string;
};

export type PresignedForm = { url: string; fields: Record<string, string>; hmac?: string };

export type UploadTarget = { id: string; upload_url: PresignedForm };
