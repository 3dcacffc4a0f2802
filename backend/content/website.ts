/*
 * Holds the website's pages as a title and a piece of HTML, in a table keyed by path. Most texts
 * are written out here, while the terms and the privacy policy come from the registration's legal
 * texts and pass through `legal`. That step swaps the website's configured address for `/pages`,
 * so links inside those texts lead to the pages of this table. All of it is put together once,
 * when the module loads, including the support address on the page about calls; a later change of
 * the configuration doesn't reach it.
 */
import { config } from '../../src/common/config';
import { privacy, terms } from '../../src/auth/register/legalTexts';

/**
 * A page is found by its exact path, `/pages` included. The table's type promises a page for any
 * string, but an unknown path gives undefined, so a lookup has to allow for that. The pages for
 * calls, what's next and clinical history aren't linked from the start page; renaming their paths
 * leaves no dead link here to notice it by.
 */
interface WebsitePage {
  /**
   * The contents don't repeat the title, and their own headings begin at h3, so whoever shows a
   * page has to put the title above it.
   */
  title: string;
  /**
   * A fragment of HTML without html, head or body, which needs a document around it. It is markup
   * already: escaping it again would show the tags as text, and a plain text put here has to have
   * its special characters escaped first.
   */
  content: string;
}

/** The app links to its own website by its full address, which may not be this backend's */
const legal = ({ title, html }: typeof terms): WebsitePage => ({
  title,
  content: `<div class="legal">${html.replaceAll(config.websites.own, '/pages')}</div>`,
});

/** The pages of the service's website that the app leads to, by their paths */
export const website: Record<string, WebsitePage> = {
  '/pages': {
    title: 'Every small step counts',
    content: `<p>Follow your child’s development from birth to five, find things to do together, and keep the moments you don’t want to forget.</p>
<p><a href="/pages/post/milestones-matter-developmental-monitoring">Why milestones matter</a></p>
<p><a href="/pages/post/proe">Four ways to play and learn</a></p>
<p><a href="/pages/terms">Terms of use</a></p>
<p><a href="/pages/privacy">Privacy policy</a></p>`,
  },
  '/pages/terms': legal(terms),
  '/pages/privacy': legal(privacy),
  '/pages/post/milestones-matter-developmental-monitoring': {
    title: 'Milestones matter: what developmental monitoring is, and why it helps',
    content: `<p>Rolling over, pointing at the moon, asking “why?” for the fortieth time: milestones are the things most children can do by a certain age. Keeping an eye on them is called developmental monitoring, and nobody is in a better position to do it than you.</p>
<h3>Why start so early?</h3>
<p>In the first three years, a child’s brain makes connections faster than it ever will again. Support that starts during this time has the most to build on. Waiting to see whether a child catches up can use up months that matter.</p>
<h3>Monitoring and screening go together</h3>
<p>Monitoring is what you do every day: you watch, play and notice. Screening is a closer look at set ages, with a questionnaire that has been tested on many children. Monitoring tells you when to ask; screening helps to answer.</p>
<h3>What you can do</h3>
<ul>
<li>Go through the milestones for your child’s age every week or two. It takes a few minutes.</li>
<li>Film what you see. A short video often tells a doctor more than a description.</li>
<li>If your child was born early, keep the due date in mind, too.</li>
</ul>
<h3>When a milestone is missing</h3>
<p>Children differ, and one late milestone is rarely a reason to worry. Talk to your child’s doctor if several are late, if your child loses a skill, or if something simply doesn’t feel right to you. You don’t have to wait for the next checkup.</p>`,
  },
  '/pages/post/proe': {
    title: 'P.R.O.E.: four ways to play and learn',
    content: `<p>Every activity in the app belongs to one of four kinds. A good week has a little of each.</p>
<h3>Play</h3>
<p>Your child leads, and you join in. There is no right way to do it, which is exactly what makes it good practice.</p>
<h3>Relationships</h3>
<p>Taking turns, comforting, laughing together: these activities are about the two of you, and about getting along with others.</p>
<h3>Observe</h3>
<p>Sit back and watch. What does your child reach for, repeat or avoid? You’ll often spot the next milestone before it arrives.</p>
<h3>Experience</h3>
<p>Cold water, crunchy leaves, a ride on the bus. New sights, sounds and textures give your child something to think and talk about.</p>`,
  },
  '/pages/calls': {
    title: 'A free call with a clinician',
    content: `<p>Fifteen minutes to talk about sleep, food or the next milestone. It’s free, and no question is too small.</p>
<p>Write to <a href="mailto:${config.supportEmail}">${config.supportEmail}</a> with two or three times that suit you, and we’ll call you back.</p>`,
  },
  '/pages/whats-next': {
    title: 'What’s next',
    content: `<p>We’re working on reports your clinic can read at a glance, and on a journal that finds its own pictures.</p>`,
  },
  '/pages/clinical-history': {
    title: 'Clinical history',
    content: `<p>The summary is on its way to the clinics in your child’s care circle. You’ll get a copy by email.</p>`,
  },
};
