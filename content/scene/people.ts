import { type NodeSpec, type Picture, Skeleton, type SkeletonData } from "../../engine";
import { EASED, GLAD, STARTLED, UNEASY } from "../../game/scripts";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import {
	breathe,
	type CreatureOptions,
	change,
	changedFace,
	cheer,
	creature,
	doll,
	type Face,
	type HeadName,
	headNames,
	heightOf,
	hop,
	inMood,
	isWig,
	keeping,
	type Look,
	type Motion,
	type Motions,
	prop,
	shock,
	skeleton,
	still,
	walk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { at, drawing, like, markup, stand } from "../kit/shapes";
import { progressFill, progressTrack } from "../kit/ui";
import { refusalsOf } from "./refusals";
import { figure, group, type Thing } from "./thing";

/** How tall a grown-up stands, in design pixels. */
export const GROWN_UP = 420;

/** How people look in trouble, and when a level is won or lost, unless a motion or a skin gives them another face. */
const MOODS = {
	[UNEASY]: { face: "worried" },
	[GLAD]: { face: "friendly" },
	[STARTLED]: { face: "startled" },
} as const;

/** Who looks like this wants something. */
const SUFFERING: readonly (Face | undefined)[] = [
	"sad",
	"tired",
	"scared",
	"worried",
	"crying",
	"sobbing",
	"tearful",
	"sick",
	"cross",
	"angry",
	"shocked",
	"fearful",
	"alarmed",
	"desperate",
	"wailing",
	"freezing",
];

/** How somebody rests who has got what he wanted: nothing, if he has never suffered, or is held where he is. */
function eased(own: Face | undefined, idle: Motions[string] = breathe): Motions {
	const {
		face = own,
		up,
		tilt,
		crouch,
		back,
		look,
		thing,
	} = (typeof idle === "function" ? idle() : idle).at(0);
	const isHeld = up || tilt || crouch || back || look || thing;
	return SUFFERING.includes(face) && !isHeld ? { [EASED]: breathe({ face: "content" }) } : {};
}

/** What somebody does again and again: he speaks, or only stands there. */
const USUAL = /^(idle|say)1?$/;

/** Whoever gets into a mood shows it from then on, whatever face he has made until then when he spoke or stood there. */
const moody = (motions: Motions): Motions =>
	Object.fromEntries(
		Object.entries(motions).map(([name, its]) => [
			name,
			USUAL.test(name) ? keeping(typeof its === "function" ? its() : its, { yields: true }) : its,
		]),
	);

/** What several skins say together: the last one has the last word, but only on what it names. */
const combine = <T extends object>(skins: readonly T[]): T => Object.assign({}, ...skins);

/** Whoever lives says no when he is offered something that he has no use for. */
const refusing = (somebody: Thing, picture: string, isPerson = false): Thing =>
	somebody.with(Triggers, { refusals: refusalsOf(picture, isPerson) });

/** Somebody who notices nothing, since he sleeps, is frozen, or far too busy: whoever is near says no for him. */
export function unaware<T extends Thing>(somebody: T): T {
	somebody.components = somebody.components.filter(({ type }) => type !== Triggers);
	return somebody;
}

/**
 * A person: a head's name, a look, and the motions that the script plays; without any, it breathes, and it can always
 * `walk`. A skin is what changes when the script puts it on (`wear`), over whatever else the figure wears: clothes, a hat,
 * another head.
 */
export function person(
	name: string,
	head: HeadName,
	asked: Look = {},
	motions: Motions = {},
	skins: Readonly<Record<string, Look & { readonly head?: HeadName }>> = {},
): Thing {
	const isDisguised = Object.values(skins).some((skin) => (skin.head ?? head) !== head || isWig(skin.hat));
	const look: Look = { self: { head, look: asked, name, isDisguised }, ...asked };
	// Some scripts have another name for it.
	const { idle = motions.idle1 ?? breathe } = motions;
	const length = { small: 300, tiny: 190, tall: 470 }[look.build as "small"] ?? GROWN_UP;
	const [width, height] = look.pose === "lies" ? [length, 190] : [190, length];
	const all: typeof skins = { ...MOODS, ...skins };
	const inSkins = (...names: readonly string[]) => {
		const { head: its = head, ...worn } = combine(names.map((skin) => all[skin]));
		const made = doll(its, { ...look, ...worn });
		const mood = names.findLast((skin) => all[skin].face);
		const face = mood && skins[mood]?.face;
		return face ? inMood(made, face) : made;
	};
	const made = skeleton(
		name,
		doll(head, look),
		moody({ idle, ...(look.pose ? {} : { walk }), ...eased(look.face, idle), ...motions }),
		Object.fromEntries(Object.keys(skins).map((skin) => [skin, inSkins(skin)])),
		(names) => inSkins(...names),
	);
	// Who has a face of his own keeps it.
	const faces = Object.entries(MOODS).map(([skin, { face }]) => [skin, changedFace(head, look, face)]);
	const data =
		look.face || look.animal ? made : { ...made, skins: { ...Object.fromEntries(faces), ...made.skins } };
	return refusing(figure(name, data, "idle").size(width, height).anchor(0.5, 0), look.animal ?? head, true);
}

/** Somebody who is in trouble when the level begins, and looks like it unless he has a face of his own. */
export function uneasy<T extends NodeSpec>(who: T): T {
	for (const { type, settings } of who.components ?? []) {
		const { data, skin } = settings as { readonly data?: SkeletonData; readonly skin?: string };
		if (type === Skeleton && !skin && data?.skins?.[UNEASY]) Object.assign(settings, { skin: UNEASY });
	}
	return who;
}

/** The same with another face: his hands are full. */
export const inPlace = (idle: Motion, face: Face): Motion => keeping(idle, { face, blink: false });

/** What somebody does at a find nearby who does this otherwise: he drops nothing. */
export const marvelling = (idle: Motions[string]): Motions[string] =>
	typeof idle === "object" && idle.carries ? inPlace(idle, "startled") : shock();

/** What somebody does when all is found who has done this until then: he cheers, and drops nothing. */
export const gladly = (idle: Motions[string]) =>
	typeof idle === "object" && idle.carries ? inPlace(idle, "happy") : cheer();

/**
 * Somebody who watches the search: marvels at a find nearby, and cheers with the others when all is found, or does as told;
 * until then, breathes or does as told.
 */
export const onlooker = (
	name: string,
	head: HeadName,
	look: Look = {},
	idle: Motions[string] = breathe,
	cheers: Motions[string] = gladly(idle),
): Thing => person(name, head, look, { idle, marvels: marvelling(idle), cheers });

/** Skins for moods that last, whatever somebody does or says: they change nothing but his face. */
export const moods = (...faces: readonly Face[]): Readonly<Record<string, Look>> =>
	Object.fromEntries(faces.map((face) => [face, { face }]));

/** Skins for what somebody has in his hand when he replies to a question, by its number: the script's `showsReply`. */
export const replyProps = (
	props: Readonly<Record<number, IconName>>,
	holdsIn?: Look["holdsIn"],
): Readonly<Record<string, Look>> =>
	Object.fromEntries(
		Object.entries(props).map(([turn, what]) => [`reply${turn}`, { holds: icon(what, 115), holdsIn }]),
	);

/** What changes about an animal when it puts on a skin. */
type OtherAnimal = CreatureOptions & { readonly what?: IconName | Picture };

/**
 * An animal, or a thing with a will of its own. It stands on its feet and makes the motions of a person, and has skins
 * like one.
 */
export function animal(
	name: string,
	what: IconName | Picture,
	options: CreatureOptions = {},
	motions: Motions = {},
	skins: Readonly<Record<string, OtherAnimal>> = {},
): Thing {
	const { size = 220 } = options;
	const own = { face: !Object.values(skins).some((skin) => skin.what), ...options, size };
	const inSkins = (...names: readonly string[]) => {
		const { what: its = what, ...worn } = combine(names.map((skin) => skins[skin]));
		return creature(its, { ...own, ...worn });
	};
	const data = skeleton(
		name,
		creature(what, own),
		{ idle: breathe, walk, ...motions },
		Object.fromEntries(Object.keys(skins).map((skin) => [skin, inSkins(skin)])),
		(names) => inSkins(...names),
	);
	return refusing(
		figure(name, data, "idle").size(size, heightOf(what, own)).anchor(0.5, 0),
		typeof what === "string" ? what : what.name,
	);
}

/** Whoever an icon shows, so tall: an animal, or a person, who has a body as well. */
export function whoever(name: string, who: IconName, size: number, motions: Motions, shadow = false): Thing {
	const head = headNames.find((one) => one === who);
	if (!head) return animal(name, who, { size, shadow }, motions);
	const [look, height] =
		head === "baby" ? [{ build: "tiny", top: "yellow" } as const, 190] : [{ build: "small" } as const, 270];
	return person(name, head, { ...look, shadow }, motions).scaled(size / height);
}

/** People and animals side by side that hop for joy, none in step with the next. The origin is below the middle one. */
export const hoppers = (name: string, size: number, ...who: readonly IconName[]): Thing =>
	group(
		name,
		who.map((what, i) =>
			whoever(`${i + 1}`, what, size, { idle: hop({ speed: 0.8 + (i % 3) * 0.2 }) }, true).at(
				(i - (who.length - 1) / 2) * size * 0.9,
				0,
			),
		),
	);

/** A thing with a look for each answer that has been found, from none to all: the script names it as its `progress`. */
export function stages(name: string, answers: number, look: (found: number) => Picture): Thing {
	const first = look(0);
	const { width, height } = first;
	// What is lower or higher than the first look stands on the same ground.
	const onGround = (one: Picture) =>
		one.height === height
			? one
			: drawing(like(one, `${one.name}.`), width, height, () => stand(one, width / 2, height));
	const later = Array.from({ length: answers }, (_, i) => [
		`idle${i + 1}`,
		still({ shows: onGround(look(i + 1)) }),
	]);
	return moving(name, first, Object.fromEntries(later));
}

/**
 * A bar that fills with each answer, or empties with them, under a sign of what it measures: strength, warmth, trust. The
 * script names it as its `progress`.
 */
export function meter(
	name: string,
	answers: number,
	sign: IconName,
	{ empties = false, color = empties ? "#f0464d" : "#ffcb6b" }: { empties?: boolean; color?: string } = {},
): Thing {
	const [width, height, side] = [430, 56, 84];
	const left = side / 2 + 2;
	return stages(name, answers, (found) =>
		drawing(`${name} ${found}`, width + side / 2, side, () => {
			const share = empties ? 1 - found / answers : found / answers;
			const room = width - left - 20;
			return (
				at(side / 2, (side - height) / 2, markup(progressTrack(width, height))) +
				(share
					? at(side / 2 + left, side / 2 - 18, markup(progressFill(Math.max(36, room * share), 36, color)))
					: "") +
				markup(icon(sign, side))
			);
		}),
	);
}

/** A thing that moves: a door that shakes, a lamp that goes on. It stands on its lower edge. */
export function moving(name: string, picture: Picture, motions: Motions = {}): Thing {
	return figure(name, skeleton(name, prop(picture), { idle: still, ...motions }), "idle")
		.size(picture.width, picture.height)
		.anchor(0.5, 0);
}

/** A thing that a token turns into another one: the table's `turned`. `more` are motions of its own. */
export const turning = (name: string, before: Picture, after: Picture, more: Motions = {}): Thing =>
	moving(name, before, { turns: change({ shows: after }), idle2: still({ shows: after }), ...more });
