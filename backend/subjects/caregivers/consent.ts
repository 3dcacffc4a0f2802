/** What a parent agrees to before a daycare joins a care circle: a draft, as all legal texts here */
export function dataReleaseConsent(names: { parent: string; child: string; daycare: string }): string {
  // The names go into HTML text, so they are escaped before the template uses them. The order in
  // the array has to match the order on the left.
  const [parent, child, daycare] = [names.parent, names.child, names.daycare].map(escaped);
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #212121; margin: 0; padding: 16px }
  h1 { font-size: 20px; color: #25858f } h2 { font-size: 16px; margin-bottom: 4px } p { margin-top: 4px }
</style>
<h1>Data Release Consent</h1>
<p>I, <b>${parent}</b>, allow Rarerodud Vadezo to share the record of <b>${child}</b> with <b>${daycare}</b>.</p>
<h2>What is shared</h2>
<p>My child’s name and date of birth, recorded milestones, and journal entries that are not marked as sensitive. Screening results are shared only if I give separate permission.</p>
<h2>What it is for</h2>
<p>${daycare} may use the record to follow and support ${child}’s development, and may add its own observations. It may not share the record with anyone else.</p>
<h2>How long it lasts</h2>
<p>Until I archive or remove ${daycare} in the care circle. After that, it can no longer see the record.</p>
</html>`;
}

/**
 * The keys have to cover each sign in the pattern of escaped; a sign without an entry would appear
 * as "undefined" in the text.
 */
const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * All signs are replaced in a single pass, so the ampersand of an inserted entity isn't escaped
 * again: "A & B" becomes "A &amp; B".
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, sign => entities[sign]);
