import type { Picture } from "../../../engine/assets/picture";
import type { Point } from "../../../engine/core/geometry";
import { isByHandle } from "../byHandle";
import type { Dressed } from "./figure";
import type { Hold } from "./hands";
import { type Change, KNEELING, type Moment, type Place, SITTING } from "./stance";

/**
 * Where icons have their handles, one a line: name; how far across and down from the middle, in shares of the width and height.
 * What is held with both hands has a third number: how far from its middle they are.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
const TABLE = `
magnifying-glass-tilted-left .32 .32
magnifying-glass-tilted-right -.33 .27
mirror 0 .34
lollipop .3 .28
microphone -.2 .22
magic-wand -.3 .3
cooking .38 .27
hammer .26 .26
axe .2 .24
pick .26 .26
spoon .26 .26
toothbrush .22 .26
broom .24 -.24
plunger .26 -.26
paintbrush .22 -.22
umbrella 0 .3
rose 0 .28
bouquet .24 .24
ping-pong -.3 .24
tennis -.3 .32
badminton -.32 .32
flashlight .2 .2
screwdriver .2 .22
razor -.26 .24
carpentry-saw .32 .24
kitchen-knife -.3 -.3
soft-ice-cream 0 .28
briefcase 0 -.34
watermelon .2 .26
stopwatch 0 .4
alarm-clock 0 .36
megaphone 0 .3
luggage 0 -.42
handbag 0 -.36
basket 0 -.36
shopping-bags -.15 -.36
money-bag 0 -.22
crutch .1 -.11
clipboard 0 .38
mobile-phone 0 .3
poultry-leg -.3 -.3
closed-umbrella -.34 -.27
candle 0 .3
beer-mug .36 .02
hot-beverage .26 .02
teacup-without-handle 0 .26 .4
steaming-bowl 0 .3 .34
bowl-with-spoon 0 .3 .34
green-salad 0 .3 .34
pot-of-food 0 .2 .42
shallow-pan-of-food 0 .2 .42
popcorn 0 .2 .34
open-book 0 .34 .4
package 0 .26 .38
wrapped-gift 0 .26 .36
birthday-cake 0 .34 .36
teddy-bear 0 .12 .36
framed-picture 0 .36 .4
newspaper 0 .36 .4
radio 0 .3 .4
books 0 .34 .42
crystal-ball 0 .36 .34
amphora 0 .1 .36
basketball 0 .2 .4
soccer-ball 0 .2 .4
wrench .18 .18
bone -.22 .22
fork-and-knife 0 .2
chopsticks .12 -.2
leafy-green -.28 .3
takeout-box 0 -.34
camera 0 .24 .42
shortcake 0 .34
scroll 0 .34 .3
tulip 0 .32
cooked-rice 0 .32 .4
video-game 0 .12 .38
laptop 0 .36 .42
page-facing-up 0 .34
ice-cream 0 .36 .3
red-envelope 0 .34
love-letter 0 .3
world-map 0 .3 .42
orange-book 0 .34
blue-book 0 .34
notebook 0 .34
receipt 0 .34
ring 0 .3
panda 0 .36
french-fries 0 .3
folding-hand-fan .1 .12
guitar .26 -.27
banjo .26 -.26
violin .24 -.24
white-cane .3 -.3
straight-ruler .26 .26
socks 0 -.34
headphone 0 -.4
running-shoe .3 .06
hiking-boot -.3 -.12
thong-sandal 0 .34
loudspeaker -.28 .24
hot-pepper .14 -.22
gloves .2 .34
carrot .16 -.16
balloon -.16 .4
bubble-tea 0 .16
cup-with-straw 0 .16
glass-of-milk 0 .2
lipstick 0 .3
wine-glass 0 .3
cocktail-glass 0 .34
tropical-drink 0 .3
fishing-pole .26 .36
water-pistol .28 .24
dagger .28 -.28
key -.12 .14
old-key -.12 .14
cactus 0 .34
hair-pick 0 -.36
`;

/** What lies on a hand and isn't hidden by its fingers: how far down they hold its lower edge, and the names of all those things. */
const FROM_BELOW = `
.16 television ticket yarn
.20 brain cloud grapes hot-dog soap
.24 spider sauropod cheese-wedge crab fish gem-stone hedgehog lemon sandwich shaved-ice turtle
.28 artist-palette butter garlic octopus onion peach ring-buoy roll-of-paper
.32 battery bento-box bread brick bucket coconut coin cookie credit-card crown cupcake cut-of-meat dollar-banknote drum duck dumpling egg fire flatbread frog game-die hamburger hatching-chick honey-pot house ice lobster melon memo moai moon-cake mouse potato potted-plant purse rat red-apple rice-ball rice-cracker rock sailboat shrimp snail spaghetti sponge tangerine teapot tomato top-hat trophy womans-hat wood
.36 canned-food chart-increasing chess-pawn hourglass-done identification-card mahjong-red-dragon mantelpiece-clock pile-of-poo rabbit snowman tear-off-calendar triangular-ruler
`;

interface Handle {
	readonly across: number;
	readonly down: number;
	/** From the middle to each of two hands. */
	readonly apart?: number;
	/** The thing lies on the hand. */
	readonly isBelow?: boolean;
}

const handles = new Map(
	TABLE.trim()
		.split("\n")
		.map((line): [string, Handle] => {
			const [name, across, down, apart] = line.split(" ");
			return [name, { across: Number(across), down: Number(down), apart: apart ? Number(apart) : undefined }];
		}),
);

for (const line of FROM_BELOW.trim().split("\n")) {
	const [down, ...names] = line.split(" ");
	for (const name of names) handles.set(name, { across: 0, down: Number(down), isBelow: true });
}

/** A thing of a level's own that both hands hold: `apart` and `down` from its middle, in shares of its size. */
export function inTwoHands(thing: Picture, apart: number, down: number): Picture {
	const name = `${thing.name} in two hands ${apart} ${down}`;
	handles.set(name, { across: 0, down, apart });
	return { ...thing, name };
}

const MIDDLE: Readonly<Point> = { x: 0, y: 0 };

/**
 * Where somebody takes hold of a thing that is so much larger in his hand, from its middle. Of two hands, this one is `outwards`:
 * -1 the left one, 1 the right one.
 */
export function handleOf(thing: Picture | null, size: number, outwards = 0): Readonly<Point> {
	const handle = thing && handles.get(thing.name);
	if (!handle) return MIDDLE;
	const { across, down, apart = 0 } = handle;
	return { x: (outwards ? outwards * apart : across) * thing.width * size, y: -down * thing.height * size };
}

/** What fills more than this and has no handle lies on the arm. */
const GRASPED = 38_000;
/** And what is smaller lies between the fingers, or nobody would see it. */
const PINCHED = 75;

/** Whether a whole hand closes round a thing and hides a part of it: not of what lies on it, hangs from it, or fills two. */
export function isGrasped({ name, width, height }: Picture): boolean {
	if (Math.max(width, height) < PINCHED) return false;
	const handle = handles.get(name);
	if (!handle) return width * height < GRASPED || isByHandle(name);
	return !handle.apart && !handle.isBelow && (handle.down > 0 || handle.across !== 0);
}

/** Where the middle of a thing is that both hands hold while they rest. */
const BEFORE_BODY: Place = [0, 66];
/** Farther out or up the other hand doesn't follow. */
const REACH = { out: 62, up: 112 };
/** Hands on the lap have nothing to do. */
const IDLE: ReadonlySet<Place | undefined> = new Set([
	undefined,
	SITTING.handL,
	SITTING.handR,
	KNEELING.handL,
	KNEELING.handR,
]);

/** How a hand holds a thing: round its handle, from above, from below, or between thumb and fingers. */
export function holdOn(thing: Picture): Hold | "pinches" {
	if (isGrasped(thing)) return "round";
	const handle = handles.get(thing.name);
	if (!handle) return Math.max(thing.width, thing.height) < PINCHED ? "pinches" : "hangs";
	return handle.apart || handle.isBelow ? "lies" : "hangs";
}

/** How far a hand turns from its arm for that, whose thing is turned by an angle: it lies across a handle, and comes from below. */
export function gripOn(thing: Picture, angle: number): number {
	const hold = holdOn(thing);
	if (hold === "round") return angle + leanOf(thing);
	return hold === "lies" ? angle + 180 : 0;
}

/** Which way handles point whose pictures were made for a hand. */
const MADE = / held (\S+) (\S+) (\S+)$/;
const axes = new Map<string, number>();

/** How far the handle of a thing leans from upright, in degrees, so that its hand has the thumb above. */
function leanOf({ name }: Picture): number {
	let lean = axes.get(name);
	if (lean === undefined) {
		const [, ...made] = MADE.exec(name) ?? [];
		const { across, down } = handles.get(name) ?? {
			across: Number(made[0] ?? 0),
			down: Number(made[1] ?? 0),
		};
		// Beside a cup it is upright.
		const isBeside = Math.abs(down) < Math.abs(across) / 2;
		const angle = (isBeside ? 0 : (Math.atan2(across, down) * 180) / Math.PI) - Number(made[2] ?? 0);
		lean = angle - 180 * Math.round(angle / 180);
		axes.set(name, lean);
	}
	return lean;
}

/** Both hands around a thing that is held with two, unless the other one is busy. */
export function inBothHands(moment: Moment, dressed: Dressed, size = 1) {
	const { thing, thingSide = "right", clings, back, tilt } = moment;
	if (clings || back || tilt) return;
	const held = (side: typeof thingSide) =>
		thing !== undefined && side === thingSide ? thing : dressed.worn(side === "left" ? "thingL" : "thingR");
	const [left, right] = [held("left"), held("right")];
	const one = left ?? right;
	if (!one || (left && right) || !handles.get(one.name)?.apart) return;
	const [own, other] = left ? [moment.handL, moment.handR] : [moment.handR, moment.handL];
	const rests = IDLE.has(own);
	if (!IDLE.has(other) || (rests && dressed.worn("chest"))) return;
	const middle = !own || rests ? BEFORE_BODY : own;
	const { x, y } = handleOf(one, size, 1);
	if (middle[0] - x > REACH.out || middle[1] > REACH.up) return;
	const reaching: Place = [x - middle[0], middle[1] + y];
	return left ? { handL: middle, handR: reaching } : { handL: reaching, handR: middle };
}

/** Where a handle is when its thing has turned about its middle: a cup that tips stays at the lips. */
export function turnedBy({ x, y }: Readonly<Point>, angle: number): Readonly<Point> {
	const turn = (angle * Math.PI) / 180;
	const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
	return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** A hand that is turned by so many degrees, moved so that what hangs in its middle is held by the handle. */
export function holding({ x, y }: Readonly<Point>, angle: number): Change {
	const turn = (angle * Math.PI) / 180;
	const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
	return { x: y * sin - x * cos, y: -x * sin - y * cos, angle };
}
