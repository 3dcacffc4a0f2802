/*
 * Serves the clinicians and the banners kept in the shared state, one lookup for three places. A
 * click on the profile banner is noted in its clickedBy list, and toShow reads that same list, so
 * a banner disappears only for the person who clicked it. Picture paths get the server address
 * when the field is resolved.
 */
import { clinicians, type Clinician } from '../../content/clinicians';
import type { Banner } from '../../records/home';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';

/** What the operator tells all families: who is behind the app, and what is new */
export const announcements: Resolvers = {
  Query: {
    clinicians: () => clinicians,

    getBanner: (_, __, context) => bannerAt('maintenance', context),
    getUserprofileBanner: (_, __, context) => bannerAt('profile', context),
    getNewfeatureBanner(_, { childId }: { childId: string }, context) {
      ownChild(childId, context);
      return bannerAt('newFeature', context);
    },
  },

  Mutation: {
    dismissClinicalTeamCard(_, { input }: { input: { isDismiss: boolean } }, context) {
      signedInUser(context).isShowClinicalTeam = input.isDismiss;
      return { success: true };
    },

    cmsUserprofileBannerClick(_, __, context) {
      const { id } = signedInUser(context);
      const banner = context.state.banners.find(({ place }) => place === 'profile');
      // Each user is listed once, however often they click. Without a profile banner nothing is
      // stored and the answer is false.
      if (banner && !banner.clickedBy.includes(id)) banner.clickedBy.push(id);
      return { bannerClick: Boolean(banner) };
    },
  },

  ClinicianType: {
    displayPicture: ({ picture }: Clinician, _, { address }) => address + picture,
  },

  BannerType: {
    // Only a path on this server gets the address in front; a full URL, or none, is passed on
    // unchanged.
    url: ({ url }: Banner, _, { address }) => (url?.startsWith('/') ? address + url : url),
    isPublished: () => true,
    toShow: ({ clickedBy }: Banner, _, context) => !clickedBy.includes(signedInUser(context).id),
  },
};

/**
 * If several banners share a place, the first in the list wins; with none the result is undefined.
 */
function bannerAt(wanted: Banner['place'], context: Context): Banner | undefined {
  signedInUser(context);
  return context.state.banners.find(({ place }) => place === wanted);
}
