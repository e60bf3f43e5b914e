import type { Picture } from "../../../engine/assets/picture";
import type { SlotData } from "../../../engine/skeleton/data";
import { at, dark, disc, drawing, line, type Markup, oval, quiet, shape } from "../shapes";
import { type Eyes, expression, type Mouth, turnsEyes } from "./faces";
import type { Gaze } from "./gaze";
import { once } from "./once";
import { eyeball, pupilTowards } from "./pupils";
import type { Moment } from "./stance";

/**
 * Where the animals of the icon set have their eyes and mouths, one a line: name; the eyes, each with its place, width,
 * height and the colour round it; the middle and half the width of the open mouth ("-": it has one of its own), and the
 * colour round it where the icon laughs; the colour of lines, if they aren't dark. Everything in the icon's own 32 × 32 units.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
const TABLE = `
dog 7.3,10.5,3,2.6,#f2b97c 4.7,14.1,1.2
guide-dog 7.3,10.5,3,2.6,#f2b97c 4.7,14.1,1.2
cat 4.2,10.3,2.6,2.5,#efb375;8.7,10.3,3,2.6,#f3bc80 6,14.2,1.1
black-cat 4.2,10.3,1.9,2.2,#7c729c;8.7,10.3,2.3,2.4,#867ca6 6,14.2,1.1
monkey 8.2,9.2,2.6,2.4,#ecbea6;11.8,9.2,2.6,2.4,#eec2aa 10,13.4,1.5
mouse 7,11.6,3.5,2.9,#d3c9d6 5.3,15,0.9
rat 7,11.6,3.5,2.9,#868082 5.3,15,0.9
pig 7.6,15.6,2.8,2.5,#f99391 7,21.7,1.4
pig-face 11,14.4,5,4.5,#fba9a2;21,14.4,5,4.5,#f69c95 16,27,1.8
cow 7.7,8.4,3,2.6,#f2ece8 4.7,13.6,1
cow-face 12,14,4.8,4.2,#f0eae6;20,14,4.8,4.2,#ebe4df 16,26.7,2.2
robot 10,14.5,2.6,5,#4e4c4a;22,14.5,2.6,5,#3f3d3b 16,24.5,2.6 #00a6ed
poodle 7.3,10.9,2.8,2.4,#b3abb3 4.8,12.9,1
goose 12.7,5,3.3,2.7,#b38471 8.2,7.6,1
penguin 13.6,8,3.3,2.7,#ffffff;18.4,8,3.3,2.7,#ffffff 16,12.2,1.3
ghost 12.4,8.6,3,4,#ffffff;19.4,8.6,3,4,#ffffff -
rabbit 6.6,12.8,3.3,2.8,#f7f3f4 3.8,15.7,1
rabbit-face 11.2,18,5,4.5,#ccc2cf;20.8,18,5,4.5,#c5bac8 16,24.8,1.5
parrot 11.2,6.3,4.1,3.3,#f4f3f0 6.9,9.8,0.9
tropical-fish 7.4,15.6,3.8,3.8,#9a7ac3 -
rooster 6.9,7.7,3.3,2.7,#f65b57 -
frog 9.4,8.4,7.8,7.8,#8ace71;22.6,8.4,7.8,7.8,#73bc59 16,22.8,3
ox 7.7,8.7,3,2.6,#b58774 4.7,13.8,1
water-buffalo 7.7,8.7,3,2.6,#8c898e 4.7,13.8,1
bear 11.2,16,5,4.5,#ae7e6b;20.8,16,5,4.5,#a4715e 16,24.4,1.6
polar-bear 11.2,16,5,4.5,#f3eff0;20.8,16,5,4.5,#eeeaeb 16,24.4,1.6
panda 11.2,16.4,4.4,4,#7a719b;20.8,16.4,4.4,4,#6f6590 16,24.4,1.6
duck 10.2,6.4,3.9,3.2,#6fa64c 4.6,10,1
horse 5.9,6.6,2.4,2.1,#b1816e 3.6,10,0.8
octopus 11.6,14,5,5,#fb9573;20.4,14,5,5,#f78865 16,19,1.5
cat-face 11.4,17.8,5.4,4.8,#f8b14b;20.6,17.8,5.4,4.8,#f5a941 16,25,1.9
turtle 4.6,20.8,3.7,3,#bce24a 3.5,23.6,0.9
lion 12,14,4.1,4,#fbb954;20,14,4.1,4,#f7ae48 16,21.8,1.6
chicken 13.6,16.3,5,4.1,#ffffff -
baby-chick 9,10,3.9,3.2,#fbdc68 -
hatching-chick 12.2,7.6,4.3,3.5,#fcdc68;19.8,7.6,4.3,3.5,#f6d157 16,10.8,1.1
front-facing-baby-chick 12.4,10.4,4.3,3.5,#fbdc68;19.6,10.4,4.3,3.5,#f6d158 16,13.6,1.1
shark 10.3,10.4,3.5,2.9,#b2b1ae 7.4,15,1.5
monkey-face 12.6,14.8,5,4.5,#e8b89f;19.4,14.8,5,4.5,#e4b095 16,22.9,2.8
teddy-bear 12.5,8.8,1.8,1.8,#e7ae6f;19.5,8.8,1.8,1.8,#de9e5e 16,13.5,0.9
dog-face 12.2,13.6,5,4.5,#f1c68e;19.8,13.6,5,4.5,#ecbd82 16,23.9,1.7
dog-face-without-tongue 12.2,13.6,5,4.5,#f1c68e;19.8,13.6,5,4.5,#ecbd82 16,23.9,1.7
goat 7,9.6,2.8,2.4,#f2b97c 4.1,13.1,0.9
snowman 12.8,9.4,1.8,2.2,#fbfaf7;17.7,9.2,1.8,2.2,#fbfaf7 14.3,13.8,1.9,#faf8f6
snowman-without-snow 12.8,9.4,1.8,2.2,#fbfaf7;17.7,9.2,1.8,2.2,#fbfaf7 14.3,13.8,1.9,#faf8f6
dragon 10.3,7.6,2.6,2.6,#5fcf8c -
dragon-face 14.5,11.5,4.2,4.2,#59ca85 -
eagle 6.4,12.4,3.9,3.2,#f1f0ef -
fox 12,18.4,4.1,4.2,#f88b4a;20,18.4,4.1,4.2,#f58241 16,26.9,1.4
wolf 12,15.9,4.1,4.2,#a7a5a5;20,15.9,4.1,4.2,#9e9b9b 16,25.9,1.6
kangaroo 6.8,7.3,3.3,2.7,#f2b87b 4.6,9.7,0.8
crocodile 16.4,24.8,3.5,2.9,#21c264 -
mouse-face 12,20,4.8,4.2,#c9becc;20,20,4.8,4.2,#c4b9c7 16,27.2,1.2
skunk 7.5,20,2.3,2.5,#666166 5.1,21.6,0.8
camel 7.5,7,3,2.4,#f2b97c 4.4,9.8,0.9
two-hump-camel 7.5,7,3,2.4,#f2b97c 4.4,9.8,0.9
llama 7,7.2,3,2.4,#f2b87b 4.4,9.9,0.6
ram 6.9,9.2,2.8,2.4,#f2b97c 4.3,13,0.9
giraffe 7.2,5.8,3,2.4,#fbb954 4.8,8,0.6
hedgehog 7.6,21.2,3.1,2.6,#eab178 5.2,24.9,0.9
hippopotamus 8,16.8,3.3,2.8,#afabad;12,16.8,3.3,2.8,#b0acae 9.2,24.6,1.5
boar 12.6,15,3.9,3.4,#916f5f 9.8,22.6,1.4
raccoon 12,19.4,3.7,3.3,#827e84;20,19.4,3.7,3.3,#7b767c 16,25.8,1.4
leopard 4.1,12.3,2.6,2.4,#f9b44e;8.5,12.3,3,2.6,#fcbb56 5.7,16.5,1.3
tiger 4.1,12.3,2.6,2.4,#f98f4e;8.5,12.3,3,2.6,#fc9756 5.7,16.5,1.3
tiger-face 11.6,15,5,4.5,#fa9352;20.4,15,5,4.5,#f78745 16,23.8,1.8
otter 4.4,14,3.5,2.9,#ab7a67;9.6,14,3.5,2.9,#b2826f 7,18.3,0.8
chipmunk 6.8,9.3,3.1,2.6,#f0b173 4.6,12.8,0.9
elephant 6,12.8,3.3,2.8,#b3b0b2 -
mammoth 8,12.6,3.3,2.8,#bf907b -
sloth 5.8,15.4,3,2.4,#7e6a5e;9.6,15.4,3,2.4,#826e62 7.7,18.9,0.9
owl 10.4,9.7,7,7,#b99277;21.6,9.7,7,7,#a67a5f -
orangutan 13.6,9,3.3,2.7,#948f95;18.4,9,3.3,2.7,#89838a 16,14.8,1.3
spider 12.9,16.4,4.3,4.3,#7a709b;19.1,16.4,4.3,4.3,#726893 16,21.5,1.4,#635994
blowfish 8.6,14,5,5,#f1b678 -
ewe 6.8,9.4,2.8,2.4,#f2b87c 4.3,13,0.9
ogre 11.2,15.6,5.4,5.4,#d5476b;20.8,15.6,5.4,5.4,#cd3b5e -
alien-monster 10.5,14.8,4.6,5.2,#8b7fb5;20.5,14.8,4.6,5.2,#7e72ab 15.5,20.2,3
t-rex 9.6,7,2.4,2.4,#5dce8a -
sauropod 6.6,4.2,3.3,2.7,#61cf8a 4.6,7,0.7
snake 23,4.7,2.8,2.8,#46bb71 -
bug 5.8,10.4,2.3,2.3,#60d58d;9.8,10.4,2.3,2.3,#69db96 7.8,14,1.1
mosquito 6.6,18.3,2.1,2.1,#a7705c;9.6,18.1,2.1,2.1,#aa735e -
snail 4,3.9,2.9,2.9,#eeaf71;8,3.9,2.9,2.9,#f0b578 5.8,12.2,1
honeybee 4.2,16,2.7,2.7,#705c73;8,16,2.7,2.7,#756178 6,19.6,0.9 #ffd9a0
alien 9,16.4,9.6,11,#94d44f;23,16.4,9.6,11,#86ca40 16.2,25.2,2
gorilla 5,7.2,3,2.4,#b3a9af;8.2,7.2,3,2.4,#b9b0b5 6.2,11.6,1.3
deer 7.2,9.3,3,2.5,#e7ac72 4.3,12.2,0.8
donkey 6.8,11.8,2.8,2.5,#c2b8b1 4.7,17.6,0.8
seal 6.3,12.6,4.2,3.4,#a9a7a4;12.5,12.6,4.2,3.4,#adaba9 9.4,18.9,0.9
dove 7.2,11.2,3.5,2.9,#f5f5f5 -
dolphin 10.9,6.3,3.9,3.2,#3db6eb -
jellyfish 12.4,11.6,3.8,3.8,#6a80f9;19.6,11.6,3.8,3.8,#5c71f4 16,14.8,1
crab 12.5,10.9,3.8,3.8,#f85f5b;19.5,10.9,3.8,3.8,#f2504d 16,22,1.7
shrimp 9,10.2,3.8,3.8,#f85f5c -
koala 9.4,17,4.8,4.2,#afabb1;22.6,17,4.8,4.2,#a49ea5 16,25.9,1.4
beaver 9.2,7.4,3.1,2.6,#b78976 6,11.8,1.2
badger 7.9,19.5,2.1,2.3,#4c474c - #f4f1f6
hamster 11.4,18.4,5.2,4.7,#edae6f;20.6,18.4,5.2,4.7,#e9a665 16,25,1.6
`;

interface Eye {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
	readonly lid: string;
}

/** An animal's eyes and mouth, where its icon has them. */
export interface AnimalFace {
	readonly name: string;
	readonly eyes: readonly Eye[];
	readonly mouth: readonly number[] | null;
	/** Hides the mouth of an icon that laughs. */
	readonly cover?: string;
	readonly ink: string;
}

const faces = new Map(
	TABLE.trim()
		.split("\n")
		.map((text): [string, string] => [text.slice(0, text.indexOf(" ")), text]),
);

/** All animals that can make faces. */
export const animalsWithFaces = (): string[] => [...faces.keys()];

/** Where an icon has its face; nothing for what has none. */
export function animalFace(icon: string): AnimalFace | null {
	const [name, places, mouth, ink = "#2b1a14"] = faces.get(icon)?.split(" ") ?? [];
	if (!name) return null;
	const eyes = places.split(";").map((one): Eye => {
		const [x, y, width, height, lid] = one.split(",");
		return { x: Number(x), y: Number(y), width: Number(width), height: Number(height), lid: quiet(lid) };
	});
	const [x, y, half, cover] = mouth.split(",");
	return {
		name,
		eyes,
		mouth: mouth === "-" ? null : [x, y, half].map(Number),
		cover: cover && quiet(cover),
		ink,
	};
}

/** How much is empty above animals that are low, in the icon's own units: what they say stands right above them. */
const LOW: Readonly<Record<string, number>> = {
	pig: 8,
	turtle: 13,
	hedgehog: 5,
	hippopotamus: 11,
	rhinoceros: 8,
	leopard: 6,
	tiger: 6,
};

/** The same as a share of the icon's height. */
export const airAbove = (icon: string): number => (LOW[icon] ?? 0) / 32;

/** How far an animal's eyes lie from the middle of its icon, in shares of the icon's width. */
export const besideMiddle = ({ eyes }: AnimalFace): number =>
	eyes.reduce((sum, { x }) => sum + x, 0) / eyes.length / 32 - 0.5;

/** `half` is half the width of a closed eye; `inner` tells on which side the other eye is. */
type DrawEye = (eye: Eye, half: number, ink: string, inner: number, gaze: Gaze, name: string) => Markup;

const shut = ({ width, height, lid }: Eye) => oval(0, 0, width / 2 + 0.4, height / 2 + 0.4, lid);
const thick = (half: number) => 0.3 + half * 0.16;

/** An upper lid that hangs down so far at its ends, in shares of the eye's height, and a brow above it. */
const lowered =
	(inner: number, outer: number): DrawEye =>
	({ width, height, lid }, half, ink, side) => {
		const [x, top] = [side * (width / 2 + 0.35), -height / 2];
		const [from, to] = [top + inner * height, top + outer * height];
		const edge = `M${x} ${from}L${-x} ${to}`;
		const rise = (from - to) * 0.5;
		return (
			shape(`${edge}C${-x} ${top * 1.7} ${x} ${top * 1.7} ${x} ${from}`, lid) +
			line(edge, ink, thick(half)) +
			line(
				`M${x * 0.9} ${top - half * 0.55 + rise}Q0 ${top - half * 0.95} ${-x * 0.95} ${top - half * 0.55 - rise}`,
				ink,
				thick(half) * 1.25,
			)
		);
	};
const closed: DrawEye = (eye, half, ink) =>
	shut(eye) + line(`M${-half} 0Q0 ${half * 0.95} ${half} 0`, ink, thick(half));
const glad: DrawEye = (eye, half, ink) =>
	shut(eye) + line(`M${-half} ${half * 0.4}Q0 ${-half * 1.3} ${half} ${half * 0.4}`, ink, thick(half));

/** The eyes of those faces that an animal can make. */
const EYES: Partial<Record<Eyes, DrawEye>> = {
	closed,
	weeping: closed,
	smiling: glad,
	tight: glad,
	round: (eye, half, ink, _, gaze, name) => {
		const size = Math.max(eye.width, eye.height) / 2 + 0.35;
		const ball = eyeball(name, eye, 0.78) || disc(0, 0, size * 0.42, "#2b1a14");
		return (
			disc(0, 0, size + thick(half) * 0.3, dark(eye.lid, 0.4)) +
			disc(0, 0, size, "#ffffff") +
			at(gaze.x * size * 0.4, -gaze.y * size * 0.4, ball) +
			line(
				`M${-size} ${-size * 0.3}C${-size * 0.75} ${-size * 1.3} ${size * 0.75} ${-size * 1.3} ${size} ${-size * 0.3}`,
				ink,
				thick(half),
			)
		);
	},
	angry: lowered(0.42, 0.02),
	sad: lowered(0.02, 0.34),
	weak: lowered(0.36, 0.36),
	hearts: (eye, half) =>
		shut(eye) +
		at(0, 0, shape("M0 2.9C-5.2 -.4 -2.6 -3.9 0 -1.5C2.6 -3.9 5.2 -.4 0 2.9", "#f92f60"), half * 0.34),
	crossed: (eye, half, ink) => {
		const far = half * 0.75;
		return shut(eye) + line(`M${-far} ${-far}L${far} ${far}M${far} ${-far}L${-far} ${far}`, ink, thick(half));
	},
};

/** How high an open mouth is, as a share of its width. */
const OPEN: Partial<Record<Mouth, number>> = {
	talk: 0.75,
	grin: 0.8,
	round: 1.15,
	wail: 0.9,
	teeth: 0.6,
	tremble: 0.6,
	roar: 1,
};

/** How far the corners of a closed mouth go up, as a share of its width. */
const CLOSED: Partial<Record<Mouth, number>> = {
	smile: 0.5,
	smirk: 0.3,
	flat: 0,
	small: 0,
	wavy: -0.2,
	frown: -0.45,
};

function openMouth([x, y, half]: readonly number[], high: number, ink: string): Markup {
	// Lines that shine are a screen's.
	return ink.startsWith("#2")
		? oval(x, y, half, half * high, "#7a0d2e") +
				oval(x, y + half * high * 0.5, half * 0.55, half * high * 0.35, "#f2607d")
		: oval(x, y, half * 1.2, half * high * 0.5, ink);
}

/** Another mouth over that of an icon that always laughs. */
function soberMouth([x, y, half]: readonly number[], cover: string, kind: Mouth, ink: string): Markup {
	const [aside, up, high] = [half * 0.6, half * (CLOSED[kind] ?? 0.25), OPEN[kind]];
	return (
		oval(x, y, half * 1.28, half * 0.72, cover) +
		(high
			? oval(x, y, aside, aside * high, "#7a0d2e")
			: line(`M${x - aside} ${y - up / 2}Q${x} ${y + up} ${x + aside} ${y - up / 2}`, ink, 0.7))
	);
}

/** A part of the face, in a box round its places that is as small as can be. */
function part(
	key: string,
	unit: number,
	[left, top, right, bottom]: readonly number[],
	draw: () => Markup,
): Picture {
	return once(`${key} ${unit}`, () =>
		drawing(key.split(" ", 1)[0], (right - left) * unit, (bottom - top) * unit, () =>
			at(-left * unit, -top * unit, draw(), unit),
		),
	);
}

const room = ({ eyes }: AnimalFace) => {
	const air = Math.max(...eyes.map(({ width, height }) => Math.max(width, height))) * 0.9 + 1.2;
	const [across, down] = [eyes.map(({ x }) => x), eyes.map(({ y }) => y)];
	return [
		Math.min(...across) - air,
		Math.min(...down) - air,
		Math.max(...across) + air,
		Math.max(...down) + air,
	];
};
const mouthRoom = ([x, y, half]: readonly number[]) => [
	x - half * 1.3,
	y - half * 1.4,
	x + half * 1.3,
	y + half * 1.4,
];

/** The empty slots of an animal's face over its picture, whose middle is so high on the bone and whose unit is so large. */
export function faceSlots(face: AnimalFace, bone: string, middle: number, unit: number): SlotData[] {
	const slot = (name: string, [left, top, right, bottom]: readonly number[]): SlotData => ({
		name,
		bone,
		x: ((left + right) / 2 - 16) * unit,
		y: middle + (16 - (top + bottom) / 2) * unit,
	});
	return [slot("eyes", room(face)), ...(face.mouth ? [slot("mouth", mouthRoom(face.mouth))] : [])];
}

/** What an animal's face shows at a moment: null leaves the icon's own eyes or mouth. */
export function animalLooks(
	face: AnimalFace,
	unit: number,
	{ face: shown, blink, talking }: Moment,
	gaze: Gaze,
): { eyes: Picture | null; mouth: Picture | null } {
	const { name, eyes, mouth, cover, ink } = face;
	const asked = shown ? expression(shown) : {};
	const kind = blink ? "closed" : asked.eyes;
	const drawEye = kind ? EYES[kind] : undefined;
	const looks = (gaze.x || gaze.y) && (!kind || turnsEyes(kind));
	const kindOfMouth = talking ? "talk" : (asked.mouth ?? (cover ? "rest" : undefined));
	const high = kindOfMouth && OPEN[kindOfMouth];
	return {
		eyes:
			drawEye || looks
				? part(`eyes ${name} ${kind} ${looks && `${gaze.x} ${gaze.y}`}`, unit, room(face), () =>
						eyes
							.map((eye, i) => {
								const half = Math.max(eye.width, eye.height * 0.7) / 2 + 0.2;
								const inner = i ? -1 : eyes.length > 1 ? 1 : -1;
								const pupil = looks ? pupilTowards(name, eye, gaze) : "";
								return at(eye.x, eye.y, pupil + (drawEye?.(eye, half, ink, inner, gaze, name) ?? ""));
							})
							.join(""),
					)
				: null,
		mouth:
			mouth && kindOfMouth && (cover ? kindOfMouth !== "grin" : high)
				? part(`mouth ${name} ${kindOfMouth}`, unit, mouthRoom(mouth), () =>
						cover ? soberMouth(mouth, cover, kindOfMouth, ink) : openMouth(mouth, high ?? 0, ink),
					)
				: null,
	};
}
