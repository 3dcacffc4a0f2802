/*
 * Builds two legal documents as HTML strings and exports each as an object with an id, a title and
 * the html, plus both in one array. The strings are put together once, when the module loads:
 * addresses from config and links go into three small anchors, and the anchors go into the two
 * templates. Nothing is computed afterwards, so a reader gets finished markup. The tags h, d and
 * sl are not defined by HTML, and q serves as the wrapper of lists, so the look depends on the
 * styles of whatever renders the text.
 */
import { config } from '@/common/config';
import { links } from '@/common/links';

/**
 * Sections A and R of the terms share this anchor, so a changed address reaches both. The template
 * reads it while the module loads, which is why it has to be declared above `terms`: a const read
 * before its own line has run throws a ReferenceError. The address is put between double quotes
 * without escaping, so it must not contain a double quote, which would end the href early.
 */
const website = `<a href="${config.websites.own}">our website</a>`;
const privacyPage = `<a href="${links.privacy_Policy}">privacy policy</a>`;
/**
 * The address is written twice, as the mailto target and as the words to tap, so it can still be
 * read where the link isn't handled. Sections R, T and U of the terms and section 9 of the policy
 * insert it. The full stop that follows it belongs to the templates; inside the anchor it would
 * become part of the link.
 */
const support = `<a href="mailto:${config.supportEmail}">${config.supportEmail}</a>`;

/** The operator's application terms of use. The wording below is a draft for the operator's lawyers to replace. */
export const terms = {
  id: 'terms',
  title: 'Terms of use',
  html: `
<p>
<h6>Rarerodud<br/>Application Terms of Use<br/><small>Last modified: January 5, 2026</small></h6>
<q>
<li><h>A. Your agreement with us</h>
  <div>These terms are an agreement between you and Rarerodud, the operator of the Rarerodud Vadezo app and of
  ${website}. By creating an account or using the app you accept them.</div>
  <div>If you do not accept them, please do not use the app.</div></li>
<br/>
<li><h>B. What the app is for</h>
  <div>The app helps parents and caregivers follow the development of children from birth to about five years.
  It offers:</div>
  <q>
    <li><d>1. milestones, screenings and reports that you can share with your child's physician;</d></li>
    <li><d>2. activities, tips and articles for your child's age;</d></li>
    <li><d>3. a journal for notes, photos and videos.</d></li>
  </q></li>
<br/>
<li><h>C. No medical advice</h>
  <div><strong>THE APP IS NOT A SUBSTITUTE FOR PROFESSIONAL MEDICAL ADVICE, DIAGNOSIS OR TREATMENT.</strong> A
  screening shows whether a closer look is advisable; it is not a diagnosis. Always ask a physician about a concern,
  and never delay doing so because of something you have read in the app.</div>
  <div><strong>IN AN EMERGENCY, CALL YOUR LOCAL EMERGENCY NUMBER.</strong></div></li>
<br/>
<li><h>D. Who may use the app</h>
  <div>You must be an adult, and you must be the parent or legal guardian of each child that you add, or have been
  invited by one.</div></li>
<br/>
<li><h>E. Your account</h>
  <div>You agree to:</div>
  <q>
    <li><sl>a. give true information and keep it up to date;</sl></li>
    <li><sl>b. keep your password to yourself;</sl></li>
    <li><sl>c. tell us right away if you think someone else has used your account.</sl></li>
  </q></li>
<br/>
<li><h>F. Sharing a child's record</h>
  <div>When you invite a caregiver, a daycare or a clinic, they see the parts of the record that the invitation names.
  You can end their access at any time. What they have already seen or saved stays with them.</div></li>
<br/>
<li><h>G. Your content</h>
  <p><strong>Ownership.</strong> Your notes, photos and videos remain yours.</p>
  <p><strong>Permission.</strong> You allow us to store and process them as needed for the app to work for you, such as
  to detect milestones in a video that you have uploaded for that purpose.</p></li>
<br/>
<li><h>H. Acceptable use</h>
  <div>You agree not to:</div>
  <q>
    <li><sl>a. upload content that is unlawful or that harms a child;</sl></li>
    <li><sl>b. add a child without the right to do so;</sl></li>
    <li><sl>c. try to access other people's records or disrupt the service.</sl></li>
  </q></li>
<br/>
<li><h>I. Privacy</h>
  <div>Our ${privacyPage} explains what information we collect, why, and what your choices are.</div></li>
<br/>
<li><h>J. Messages from us</h>
  <div>We send you messages about your account, and reminders that you can switch off in the settings.</div></li>
<br/>
<li><h>K. Our rights</h>
  <div>The app, its texts, pictures and program code belong to Rarerodud or its licensors. You may use them for your
  own family, <i>not commercially</i>.</div></li>
<br/>
<li><h>L. Third-party services</h>
  <div>The app links to pages that others run. We are not responsible for their content.</div></li>
<br/>
<li><h>M. Changes to the app</h>
  <div>We improve the app continuously. We may change or end a feature; if one that holds your records ends, we will
  tell you in time to save them.</div></li>
<br/>
<li><h>N. Ending the agreement</h>
  <div>You can delete your account in the settings at any time. We may close an account that breaks these terms.</div></li>
<br/>
<li><h>O. No warranty</h>
  <div><strong>AS FAR AS THE LAW ALLOWS, THE APP IS PROVIDED "AS IS", WITHOUT WARRANTIES OF ANY KIND.</strong></div></li>
<br/>
<li><h>P. Limits of liability</h>
  <div><strong>AS FAR AS THE LAW ALLOWS, RARERODUD IS NOT LIABLE FOR INDIRECT OR CONSEQUENTIAL DAMAGES THAT ARISE FROM
  THE USE OF THE APP.</strong> Nothing in these terms limits a liability that the law does not let us limit.</div></li>
<br/>
<li><h>Q. Governing law</h>
  <div>These terms are governed by the law of the place where Rarerodud is based.</div></li>
<br/>
<li><h>R. Changes to these terms</h>
  <div>We publish changes on ${website} and tell you in the app before they take effect. If you have questions
  about a change, write to ${support}.</div></li>
<br/>
<li><div>S. If any part of these terms is not valid, the rest remains in force.</div></li>
<br/>
<li><div>T. To report content that breaks these terms, write to ${support}.</div></li>
<br/>
<li><div>U. For everything else about the app or these terms, write to ${support}.</div></li>
</q>
</p>`,
};

/** The operator's privacy policy, a draft as well. */
export const privacy = {
  id: 'privacy',
  title: 'Privacy',
  html: `
<p>
<h6>Rarerodud Privacy Policy<br/><small><i>Last updated: January 5, 2026</i></small></h6>
<q>
<li><p><strong>1. What this policy covers</strong></p></li>
<p>It covers the information that Rarerodud handles when you use the Rarerodud Vadezo app.</p>
<li><p><strong>2. What we collect</strong></p></li>
<p><u>From you:</u> your name, email address and, if you provide them, your phone number and zip code.</p>
<p><u>About your child:</u> what you record, namely:</p>
<q>
  <li><sl>a. name, date of birth and details of the birth;</sl></li>
  <li><sl>b. milestones, screening answers and notes;</sl></li>
  <li><sl>c. photos and videos.</sl></li>
</q>
<p><u>From your phone:</u> its model, the version of the app, and how the app is used.</p>
<li><p><strong>3. What we use it for</strong></p></li>
<p>To run the app for you, to work out results and reminders, to answer your questions, and to make the app better.</p>
<li><p><strong>4. Who sees it</strong></p></li>
<p>You, the people you invite, and the companies that run our servers on our instructions. We do not sell it.</p>
<li><p><strong>5. How it is protected</strong></p></li>
<p>It is encrypted when it is sent, and only staff who need it for their work can access it.</p>
<li><p><strong>6. How long we keep it</strong></p></li>
<p>As long as you have an account. When you delete the account, we delete the record, except for what the law requires us
to keep.</p>
<li><p><strong>7. Your choices</strong></p></li>
<q>
  <li><sl>a. See and correct your information in the app.</sl></li>
  <li><sl>b. Ask for a copy of it.</sl></li>
  <li><sl>c. Delete your account in the settings.</sl></li>
</q>
<li><p><strong>8. Changes to this policy</strong></p></li>
<p>We tell you in the app before a change takes effect.</p>
<li><p><strong>9. How to reach us</strong></p></li>
<p>Write to ${support}.</p>
</q>
</p>`,
};

/**
 * Holds the same two objects that are exported above, not copies: index 0 is the terms, index 1
 * the policy. The line must stay below both, since it reads them as the module loads. A further
 * document needs the same three fields and an id that differs from 'terms' and 'privacy'. The
 * section labels, A to U and 1 to 9, are typed by hand, so inserting a section means relabelling
 * those after it.
 */
export const arrayHtml = [terms, privacy];
