import type { HeadCut, HeadName } from "./heads";

/** Hair that would close under the chin like a beard hangs down beside it. */
const BESIDE_CHIN = "M0 0H32V32H19.4L19 27.3H13L12.6 32H0Z";
/** Long hair of one piece, which falls to the ground wherever the head lies. */
export const LOOSE_HAIR = /^woman(-(red|blonde|white)-hair)?$/;
/** Hair that covers the neck. */
export const LONG_HAIR = /^woman|princess|mrs/;

/** Where a head ends that its icon continues: in a bust's own units. */
const HEMS: { readonly [name in HeadName]?: string } = {
	/** Below the hat of a wizard there is only his beard, with its point. */
	"man-mage": "M0 0H32V20.4H21.7Q21.4 25 16.6 28.2Q16 28.5 15.4 28.2Q10.6 25 10.3 20.4H0Z",
	/** The mask goes round the chin. */
	ninja:
		"M0 0H32V13.64H21.85A5 5 0 0 1 20.53 16.44Q18.9 17.9 16 17.9Q13.1 17.9 11.51 16.48A5 5 0 0 1 10.16 13.65H0Z",
	/** A veil falls on the shoulders, at both sides of the chin. */
	"woman-with-veil":
		"M5 0H27V19.6Q26.6 22.4 24.4 22.8Q21.6 21.4 20.9 16.5Q16 17.4 11.1 16.5Q10.4 21.4 7.6 22.8Q5.4 22.4 5 19.6Z",
	"man-with-veil":
		"M5 0H27V19.6Q26.6 22.4 24.4 22.8Q21.6 21.4 20.9 16Q19.5 17.2 16 17.2Q12.5 17.2 11.1 16Q10.4 21.4 7.6 22.8Q5.4 22.4 5 19.6Z",
	/** A helmet is round by itself. */
	"woman-astronaut": "",
};

/** Long hair under a hat, which the shoulders of its icon would cover: it ends round, lowest under the chin. */
function roundHem({ box: [, top, width, height], eyes: [middle], face }: HeadCut): string {
	const [half, high] = [Math.min(width / 2, 15.5 * face), 6 * face];
	const from = top + height - high;
	return `M0 0H32V${from}H${middle + half}A${half} ${high} 0 0 1 ${middle - half} ${from}H0Z`;
}

/** The outline of what belongs to a head and not to the bust below it; nothing if it ends by itself. */
function hemOf(name: HeadName, cut: HeadCut): string {
	const isRound = cut.box[2] < 32 && (LONG_HAIR.test(name) || name === "man-firefighter");
	return HEMS[name] ?? (isRound ? roundHem(cut) : "");
}

/** A head without what its icon shows below it. Long hair of one piece lets the outline of the face be seen, if that is told. */
export function hemmed(name: HeadName, cut: HeadCut, svg: string, face = ""): string {
	const hem = face && LOOSE_HAIR.test(name) ? BESIDE_CHIN : hemOf(name, cut);
	if (!hem) return svg;
	const outline = `<path d="${hem}"/>${hem === BESIDE_CHIN ? face : ""}`;
	return `<clipPath id="${name}">${outline}</clipPath><g clip-path="url(#${name})">${svg}</g>`;
}
