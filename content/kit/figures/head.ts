import type { Picture } from "../../../engine/assets/picture";
import { acrossFrom, centred, glow, inLight, type Stop } from "../gradients";
import { at, box, dark, dim, light, line, markup, mix, nameOf } from "../shapes";
import type { Home } from "../variety";
import {
	type Color,
	carved,
	colorOf,
	FAR_SIDE,
	hairOn,
	RIM,
	repaint,
	SHADOW,
	type SkinColor,
} from "./colors";
import { backHair, combed } from "./combed";
import { curlsBehind } from "./curls";
import { drawEyes, drawMark, drawMouth, type Eyes, expression, type Mark, type Mouth } from "./faces";
import { calmEyes, drawFeatures, type Features, featuresOf } from "./features";
import { AHEAD } from "./gaze";
import { type HeadCut, type HeadName, headBody, headCut } from "./heads";
import { hemmed, LONG_HAIR, LOOSE_HAIR } from "./hems";
import type { Look } from "./look";
import { once } from "./once";

/** Icons keep all their digits: their outlines are drawn step by step, so that rounding would add up. */
const picture = (name: string, width: number, height: number, svg: () => string, air = 0): Picture => ({
	name,
	width,
	height,
	svg,
	air,
});

/** Design units for one unit of a plain head's icon. */
const UNIT = 7.2;
/** The chin of a plain head, which hides the neck; heights count upwards from the neck. */
const CHIN = { at: 30, up: -12 };
/** So much is empty above the hair of a plain head. */
const ICON_AIR = 2;
const above = (place: number) => (CHIN.at - place) * UNIT + CHIN.up;

/** Where the middles of the pictures lie above the neck. */
export const HEAD_AT = above(16);
export const EYES_AT = above(16.5);
export const MOUTH_AT = above(24.1);
export const HAT_AT = 189;

/** The face's own middle line and scale: busts are drawn larger than plain heads. */
function measures({ box, face, eyes, chin }: HeadCut) {
	const bust = box[2] !== 32 || box[3] !== 32;
	return {
		scale: bust ? UNIT / face : UNIT,
		middle: bust ? eyes[0] : 16,
		chin: bust ? chin : CHIN.at,
		own: bust ? 1 : face,
	};
}

/** Where a point of the icon lies, from the neck. */
function placed(cut: HeadCut, [x, y]: readonly number[]) {
	const { scale, middle, chin } = measures(cut);
	return { x: (x - middle) * scale, up: (chin - y) * scale + CHIN.up };
}

const shapesOf = (name: HeadName) => headBody(name).match(/<(path|circle|ellipse|rect)\b[^>]*>/g) ?? [];

function part(name: HeadName, numbers: readonly number[]): string {
	const shapes = shapesOf(name);
	return `<g fill="none">${numbers.map((number) => shapes[number]).join("")}</g>`;
}

/** A head's icon with the face of the person whose head it is. */
export function withFace(name: HeadName, look: Look, home: Home): string {
	const cut = headCut(name);
	const { eyes: looks, mouth: says } = expression(look.face ?? "friendly");
	const own = part(name, cut.mouthShapes);
	return (
		withoutNose(part(name, cut.bareShapes)) +
		at(cut.eyes[0], cut.eyes[1], drawGaze(name, featuresOf(name, look, home), looks), cut.face) +
		(says && own ? at(cut.mouth[0], cut.mouth[1], drawMouth(says), cut.face) : own)
	);
}

/** The nose is the first shape in the darkest tone of the skin. */
const withoutNose = (svg: string) => svg.replace(/<path fill="#ed9200"[^>]*>/, "");

/** Whose helmet comes down to his brows: raised ones go under it. */
const BRIMMED = /firefighter/;
const belowBrim = (looks: string) =>
	`<clipPath id="brim"><path d="M-12 -5.3H12V9H-12z"/></clipPath><g clip-path="url(#brim)">${looks}</g>`;

/** Eyes, nose and what else is somebody's own, in the colours of the icons. */
function drawGaze(name: HeadName, own: Features, kind?: Eyes, gaze = AHEAD): string {
	const { ownBrows, eyes: from, mouth: to, face } = headCut(name);
	const color = ownBrows ? browOf(name) : "none";
	const looks = kind ? drawEyes(kind, color, own.brow, gaze) : calmEyes(own, color, gaze);
	const seen = BRIMMED.test(name) ? belowBrim(looks) : looks;
	return `<g transform="scale(${own.wide} ${own.high})">${seen}</g>${drawFeatures(own, (to[1] - from[1]) / face, color, gaze)}`;
}

/** The head without its face. From behind, hair covers it. */
export const head = (name: HeadName, skin: SkinColor, hair: string, seen: "plain" | "back"): Picture =>
	once(`head ${name} ${skin} ${hair} ${seen}`, () =>
		cutOut(name, HEAD_AT, (whole) => {
			const shown = {
				plain: () => litFace(name, withoutNose(whole)),
				back: () => fromBehind(name, whole),
			};
			const hairdo = seen === "plain" ? combed(name, hairIn(whole, skin, hair)) : "";
			return painted(name, shown[seen](), skin, hair) + hairdo;
		}),
	);

/** Nothing keeps the light off their foreheads. */
const BALD = /^(baby|man-bald|old-man)/;

/** A face with a hint of red on its cheeks, in the shade of the hair above; still in the icon's own colours. */
export function litFace(name: HeadName, svg: string): string {
	// A mask covers mouth and cheeks.
	const { eyes, mouth, face, mouthShapes } = headCut(name);
	const cheek = (side: number) =>
		glow(
			eyes[0] + side * 6.6 * face,
			mouth[1] - 1.5 * face,
			2.8 * face,
			2.1 * face,
			"#ff5a5a",
			side < 0 ? 0.2 : 0.12,
		);
	// Hair keeps the light off the forehead.
	const middle = eyes[1] + (BALD.test(name) ? -1 : 3.6) * face;
	return centred(
		eyes[0] - 2.6 * face,
		middle,
		14 * face,
		[
			[0.62, "#ffc83d"],
			[1, "#fdbb11"],
		],
		(fill) =>
			svg.replace(
				/<path fill="#ffc83d"[^>]*>/g,
				(path) =>
					path.replace("#ffc83d", SHADOW) +
					inFront(name, path.replace("#ffc83d", fill)) +
					(mouthShapes.length ? cheek(-1) + cheek(1) : ""),
			),
	);
}

/** The part of a face that the light reaches: not under the hair, nor on the far side. */
function inFront(name: HeadName, face: string): string {
	const { box, eyes, chin, face: size } = headCut(name);
	// Busts get a light of their own, which makes the shade darker.
	const [wide, high] = [box[2] === 32 ? 0.8 : 0.82, BALD.test(name) ? 1 : 0.935];
	const left = eyes[0] - 9.6 * size;
	return `<g transform="matrix(${wide} 0 0 ${high} ${left * (1 - wide)} ${chin * (1 - high)})">${face}</g>`;
}

/** Hair as icons have it, without its lighter and darker parts. */
const ICON_HAIR = /#(f1a11e|9b9b9b|f3eef8|fff478|fff9ba|e96a3c|e6e6e6|8d65c5)/;

/** The colour that the hair of a head has got. */
const hairIn = (svg: string, skin: SkinColor, hair: string) =>
	repaint(svg.match(ICON_HAIR)?.[0] ?? "", skin, hair);

/** Gives a head its own skin and hair, and the hair a shine from above. */
export function painted(name: HeadName, svg: string, skin: SkinColor, hair: string): string {
	const [own] = svg.match(ICON_HAIR) ?? [];
	if (!own) return repaint(svg, skin, hair);
	const { box, eyes, chin, face } = headCut(name);
	// The first colour is changed like all others.
	const changed = repaint(own + svg, skin, hair);
	const [color, all] = [changed.slice(0, own.length), changed.slice(own.length)];
	// A ring of light lies round the crown.
	const shown = centred(
		eyes[0] + 1.6 * face,
		chin,
		29 * face,
		[
			[0.3, dark(color, 0.16)],
			[0.7, color],
			[0.78, light(color, 0.08)],
			[0.84, light(color, 0.26)],
			[0.9, light(color, 0.08)],
			[1, color],
		],
		(fill) => withRim(name, all, color, fill).replaceAll(`fill="${color}"`, `fill="${fill}"`),
	);
	// Whoever is drawn larger than plain heads wears a hat.
	return box[2] === 32 ? shown : inLight(shown, box[2], box[3], box[0], box[1]);
}

/**
 * A thin light on the edge of the hair where the lamp or the sun is, by which dark hair stands out from a dark room: the hair
 * lies a little beside its own bright outline.
 */
function withRim(name: HeadName, svg: string, color: string, fill: string): string {
	const { eyes, chin, face } = headCut(name);
	// What lies behind the rest is darker.
	const behind = dark(color, 0.12);
	const aside = +(0.34 * face).toFixed(2);
	const away = mix(dim(color), FAR_SIDE.color, 0.26);
	return centred(
		eyes[0] + 4 * face,
		chin - 10 * face,
		17 * face,
		[
			[0.76, color],
			[0.95, mix(color, RIM, 0.3)],
		],
		(edge) =>
			acrossFrom(
				+(eyes[0] + 2.5 * face).toFixed(2),
				+(eyes[0] + 10 * face).toFixed(2),
				[
					[0, away, 0],
					[1, away, 0.8],
				],
				(shade) =>
					svg.replace(/<path fill="(#\w{6})"( [^>]*)\/>/g, (all, own, rest) => {
						if (own !== color && own !== behind) return all;
						const id = `h${nameOf(rest)}`;
						const hair = `<use href="#${id}" fill="`;
						return `<g fill="${edge}" transform="translate(-${aside} -${aside})"><path id="${id}"${rest}/></g>${hair}${own === color ? fill : own}"/>${hair}${shade}"/>`;
					}),
			),
	);
}

/** The head of somebody who lies on his back, turned so far; nothing if it looks like any other. */
export const lyingHead = (name: HeadName, skin: SkinColor, hair: string, tilt: number): Picture | null =>
	LOOSE_HAIR.test(name)
		? once(`head ${name} ${skin} ${hair} lies ${tilt > 0}`, () =>
				cutOut(name, HEAD_AT, (whole) =>
					painted(
						name,
						litFace(name, withoutNose(whole)).replace(
							/<path[^>]*>/,
							`<g transform="rotate(${tilt > 0 ? 90 : -90} 16 16)">$&</g>`,
						),
						skin,
						hair,
					),
				),
			)
		: null;

const CURLS = /^woman-curly/;

const wigs = new WeakSet<Picture>();
export const isWig = (hat: Picture | undefined): boolean => !!hat && wigs.has(hat);

/** The hair of a head, to be worn as a hat: for somebody who gets other hair in the midst of a scene. */
export function wig(name: HeadName, color = hairOn(name) as Color): Picture {
	const hair = once(`wig ${name} ${color}`, () =>
		cutOut(name, HAT_AT, (whole) => {
			// The face lies over much of it, and isn't there.
			const seen = whole.replace(/#[0-9a-f]{3,6}/g, (fill) =>
				/f1a11e|ea9129|d37034/.test(fill) ? "white" : "black",
			);
			return `<mask id="hair">${seen}</mask><g mask="url(#hair)">${painted(name, whole, "fair", colorOf(color))}</g>`;
		}),
	);
	wigs.add(hair);
	return hair;
}

/** A hat whose picture is empty down to there: whoever wears it speaks right above what is seen. */
export const lowHat = (empty: number, what: Picture): Picture => ({ ...what, air: empty });

/** Something to be worn as a hat that sits so much lower: a veil before the face. */
export const pulledDown = (what: Picture, by: number): Picture =>
	picture(
		`${what.name} pulled down by ${by}`,
		what.width,
		what.height + 2 * by,
		() => at(0, 2 * by, markup(what)),
		2 * by + (what.air ?? 0),
	);

const mouths = new WeakSet<Picture>();
export const isMouth = (hat: Picture | null): boolean => !!hat && mouths.has(hat);

/** Lips to be worn as a hat: they take the place of his own. */
export function otherMouth(lips: Picture): Picture {
	const worn = pulledDown(lips, HAT_AT - MOUTH_AT);
	mouths.add(worn);
	return worn;
}

/** Headphones over somebody's ears, to be worn as a hat. */
export const headphones = (color = "#5b6b82"): Picture =>
	pulledDown(
		picture(
			`headphones ${color}`,
			200,
			190,
			() =>
				line("M18 120V104A82 76 0 0 1 182 104V120", color, 15) +
				line("M27 92A74 70 0 0 1 82 33", light(color, 0.5), 4) +
				box(0, 98, 34, 78, "#3a3340", 16) +
				box(166, 98, 34, 78, "#3a3340", 16) +
				box(0, 106, 14, 62, color, 7) +
				box(186, 106, 14, 62, color, 7),
		),
		68,
	);

/** The outline of a face, down to its chin. */
const faceOf = (name: HeadName) =>
	part(name, headCut(name).bareShapes)
		.match(/<path fill="#ffc83d"[^>]*>/g)
		?.join("") ?? "";

/** What is made of a head without its face, in a picture whose middle lies so far above the neck. */
function cutOut(name: HeadName, middle: number, paint: (svg: string) => string): Picture {
	const cut = headCut(name);
	const { scale } = measures(cut);
	const [left, top, width, height] = cut.box;
	const from = placed(cut, [left, top]);
	const to = placed(cut, [left + width, top + height]);
	const halfWidth = Math.max(-from.x, to.x);
	const halfHeight = Math.max(from.up - middle, middle - to.up);
	const air = halfHeight + middle - from.up;
	const draw = () => {
		const shown = hemmed(name, cut, paint(part(name, cut.bareShapes)), faceOf(name));
		const body = `<svg x="${left}" y="${top}" width="${width}" height="${height}" viewBox="${cut.box.join(" ")}">${shown}</svg>`;
		return at(halfWidth + from.x - left * scale, air - top * scale, body, scale);
	};
	return picture(name, halfWidth * 2, halfHeight * 2, draw, air + (cut.box[1] ? 0 : ICON_AIR * scale));
}

/** The folds in the neck of a bald head. */
const NAPE =
	'<path fill="none" stroke="#ed9200" stroke-opacity=".5" stroke-width=".6" stroke-linecap="round" d="M12.4 24.6Q16 25.8 19.6 24.6M13.4 27Q16 27.8 18.6 27"/>';

/** A head without its face: hair grows over it down to the nape. What a hat hides from the front is brown like most. */
function fromBehind(name: HeadName, svg: string): string {
	if (HAIRLESS.test(name)) {
		const bare = svg
			.replace(/<path fill="#(ed9200|d67d00)"[^>]*>/g, "")
			.replace(/<path fill="#ffc83d"[^>]*>/, (face) => face.replace("#ffc83d", SHADOW) + inFront(name, face));
		return bare + (name === "baby" ? "" : NAPE);
	}
	if (CURLS.test(name)) return curlsBehind(svg);
	const [hair] = svg.match(/#(f1a11e|9b9b9b|f3eef8|fff478|fff9ba|e96a3c|e6e6e6|8d65c5)/) ?? ["#f1a11e"];
	const covered = (front: string) => front.replace(/#(ffc83d|ed9200|d67d00|ea9129)/g, hair);
	if (WRAPPED.test(name)) return covered(svg);
	const opening = /astronaut/.test(name) && /<path fill="#212121"[^>]*>/.exec(svg)?.[0];
	if (opening) return svg + opening.replace("#212121", "#c6c6c6");
	const face = svg.match(/<path fill="#ffc83d"[^>]*>/g)?.at(-1);
	if (!face) return covered(svg);
	const { box, eyes, chin, face: size } = headCut(name);
	const locks = at(eyes[0], chin, backHair(name), size);
	// A hat lies over the head; brows, beards and masks are on its other side.
	const isOver = box[2] === 32 || /hero|scientist/.test(name);
	const [above, below] = svg
		.replace(
			isBearded(name) ? /<path fill="#(ed9200|ea9129)"[^>]*>/g : /<path fill="#(ed9200|d67d00)"[^>]*>/g,
			"",
		)
		.replace(BADGED.test(name) ? /<path fill="#(f9c23c|ffb02e|fff478|fcd53f|b4f6fc|d6eef8)"[^>]*>/g : "", "")
		.split(face)
		.map(covered);
	const withBack = (back: string) => above + (isOver ? below + back : back + below) + locks;
	if (name === "old-woman") {
		// Hers is pinned up, and leaves her nape free.
		const pinned = `<g transform="matrix(1 0 0 .82 0 ${(chin - 22 * size) * 0.18})">${covered(face)}</g>`;
		const ears = /<path fill="#fdbb11"[^>]*>/.exec(above)?.[0] ?? "";
		return ears + face.replace("#ffc83d", SHADOW) + pinned + above.replace(ears, "") + below + locks;
	}
	if (LONG_HAIR.test(name)) return withBack(covered(face));
	const crown: Stop[] = name === "old-man" ? [[0.46, "#ffc83d"]] : [];
	return centred(
		eyes[0],
		chin - 22 * size,
		18.4 * size,
		[...crown, [crown.length && 0.48, hair], [0.97, hair], [1, SHADOW]],
		(fill) => withBack(face.replace("#ffc83d", fill)),
	);
}

/** Whoever wears something that only his front shows: a badge, a gem, goggles. */
const BADGED = /pilot|fire|police|elf|scientist/;
const HAIRLESS = /^(man-bald|baby)$/;
/** No hair is seen of whoever wears this. */
const WRAPPED = /turban|scarf|veil|ninja|claus|baby/;

/** A piece of the face: heads whose faces lie alike share the same picture. */
function feature(
	key: string,
	cut: HeadCut,
	from: readonly number[],
	middle: number,
	half: readonly number[],
	draw: () => string,
	home?: Home,
) {
	const place = placed(cut, from);
	const [x, down] = [Math.round(place.x), Math.round(middle - place.up)];
	const scale = UNIT * measures(cut).own;
	return once(
		`${key} ${x} ${down} ${scale}`,
		() => {
			const width = half[0] * scale + Math.abs(x);
			const height = half[1] * scale + Math.abs(down);
			return picture(key.split(" ", 1)[0], width * 2, height * 2, () =>
				at(width + x, height + down, draw(), scale),
			);
		},
		home,
	);
}

/** The hair of which somebody's brows are: fair, red and white heads have their own, and babies soft ones. */
function browHair(name: HeadName, hair?: Color): string {
	const own = hair ? colorOf(hair) : (/(blonde|red|white)-hair/.exec(name)?.[1] ?? hairOn(name));
	const color = { blonde: "#e3b456", red: "#cf5426", white: "#b9b2c2" }[own] ?? own;
	return name.startsWith("baby") ? mix(color, "#c98a5e", 0.36) : color;
}

/** Eyes and nose of a person: calm eyes or others in their place, which may look elsewhere. */
export function eyes(name: HeadName, look: Look, home: Home, kind?: Eyes, gaze = AHEAD): Picture {
	const cut = headCut(name);
	const { skin: body = "fair", complexion: skin = body, hair, young, self } = look;
	const own = self && [self.head, self.name, self.look.clothes, self.look.top, self.look.hair].join();
	return feature(
		`look ${name} ${own} ${young} ${hair} ${skin} ${kind} ${gaze.x} ${gaze.y}`,
		cut,
		cut.eyes,
		EYES_AT,
		[9.6, 8],
		() => repaint(drawGaze(name, featuresOf(name, look, home), kind, gaze), skin, browHair(name, hair)),
		home,
	);
}

/** Whose mouth lies in the gap of a beard. */
const isBearded = (name: HeadName): boolean => /beard/.test(name);

/** The icon's own mouth, or another in its place. */
export function mouth(name: HeadName, kind?: Mouth, skin?: SkinColor): Picture {
	const cut = headCut(name);
	const [stuff, done] = skin === "stone" ? [" stone", carved] : ["", (lips: string) => lips];
	const half = [7.5, 4.6];
	// A mask stays a mask, whatever lies under it.
	if (kind === undefined || !cut.mouthShapes.length) {
		return feature(`lips ${name}${stuff}`, cut, cut.mouth, MOUTH_AT, half, () =>
			done(placedFeature(cut, part(name, cut.mouthShapes), cut.mouth)),
		);
	}
	const [where, size] = isBearded(name)
		? [" in a beard", 0.78]
		: name.startsWith("baby")
			? [" above a small chin", 0.82]
			: ["", 1];
	return feature(`lips ${kind}${stuff}${where}`, cut, cut.mouth, MOUTH_AT, half, () =>
		done(at(0, 0, drawMouth(kind), size)),
	);
}

/** A piece of an icon, counted from its own middle. */
function placedFeature(cut: HeadCut, svg: string, [x, y]: readonly number[]): string {
	const { scale, own } = measures(cut);
	const size = scale / (UNIT * own);
	return at(-x * size, -y * size, svg, size);
}

/** The colour of an icon's brows: of the eye shapes, the one that is no eye. */
function browOf(name: HeadName): string {
	const shapes = shapesOf(name);
	for (const number of headCut(name).eyeShapes) {
		const color = shapes[number].match(/fill="(#[0-9a-f]{6})"/)?.[1];
		if (color && !["#7d4533", "#000000", "#ffffff"].includes(color)) return color;
	}
	return "#d37034";
}

/** Tears, hearts and the like around the eyes. */
export function markPicture(kind: Mark): Picture {
	return once(`mark ${kind}`, () =>
		picture(kind, 34 * UNIT, 38 * UNIT, () => at(17 * UNIT, 20.5 * UNIT, drawMark(kind), UNIT)),
	);
}
