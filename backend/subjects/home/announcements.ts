import { portraitPath } from '../../content/portraits';
import type { Banner } from '../../records/home';
import { ownChild, signedInUser, type Context, type Resolvers } from '../context';

const clinicians = [
  {
    id: 'ClinicianType-1',
    name: 'Dr. Amara Osei',
    designation: 'Developmental pediatrician',
    picture: portraitPath('woman-health-worker-dark'),
    bio: 'Amara has cared for young children and their families for eighteen years. She leads our work on early signs of developmental delay.',
  },
  {
    id: 'ClinicianType-2',
    name: 'Jonas Feld',
    designation: 'Speech and language therapist',
    picture: portraitPath('man-health-worker-light'),
    bio: 'Jonas helps late talkers find their words, mostly by playing on the floor with them. He writes our language activities.',
  },
  {
    id: 'ClinicianType-3',
    name: 'Priya Raman',
    designation: 'Occupational therapist',
    picture: portraitPath('woman-teacher-medium'),
    bio: 'Priya knows what small hands can do at which age, and how a kitchen drawer turns into a week of practice.',
  },
];

/** What the operator tells all families: who is behind the app, and what is new */
export const announcements: Resolvers = {
  Query: {
    clinicians: (_, __, { address }) =>
      clinicians.map(({ picture, ...clinician }) => ({ ...clinician, displayPicture: address + picture })),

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
      if (banner && !banner.clickedBy.includes(id)) banner.clickedBy.push(id);
      return { bannerClick: Boolean(banner) };
    },
  },

  BannerType: {
    url: ({ url }: Banner, _, { address }) => (url?.startsWith('/') ? address + url : url),
    isPublished: () => true,
    toShow: ({ clickedBy }: Banner, _, context) => !clickedBy.includes(signedInUser(context).id),
  },
};

function bannerAt(wanted: Banner['place'], context: Context): Banner | undefined {
  signedInUser(context);
  return context.state.banners.find(({ place }) => place === wanted);
}
