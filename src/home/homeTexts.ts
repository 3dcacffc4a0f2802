/** Most parents say the first name, some have given none. */
const named = (name: string | null | undefined) => name || 'your child';

export const homeTexts = {
  hello: (parent?: string) => (parent ? `Hello ${parent}` : 'Hello'),
  question: (child?: string | null) => `What’s new with ${named(child)}?`,
  milestones: 'Check milestones',
  journey: {
    title: 'The journey',
    text: (child?: string | null) => `Where ${named(child)} is now, and what comes next`,
  },
  profile: {
    title: (child?: string | null) => `${child ? `${child}’s` : 'Your child’s'} profile`,
    text: 'Photo, birthday and birth data',
  },
  invite: {
    title: 'Invite to the care circle',
    text: 'Family, daycare, a nanny or your clinic',
  },
};
