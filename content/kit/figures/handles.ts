import type { Picture } from "../../../engine/assets/picture";
import type { Point } from "../../../engine/core/geometry";
import type { Change } from "./stance";

/**
 * Where icons have their handles, one a line: name; how far across and down from the middle, in shares of the width and height.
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
`;

const handles = new Map(
	TABLE.trim()
		.split("\n")
		.map((line): [string, readonly [number, number]] => {
			const [name, across, down] = line.split(" ");
			return [name, [Number(across), Number(down)]];
		}),
);

const MIDDLE: Readonly<Point> = { x: 0, y: 0 };

/** Where somebody takes hold of a thing that is so much larger in his hand, from its middle. */
export function handleOf(thing: Picture | null, size: number): Readonly<Point> {
	const place = thing && handles.get(thing.name);
	return place ? { x: place[0] * thing.width * size, y: -place[1] * thing.height * size } : MIDDLE;
}

/** A hand that is turned by so many degrees, moved so that what hangs in its middle is held by the handle. */
export function holding({ x, y }: Readonly<Point>, angle: number): Change {
	const turn = (angle * Math.PI) / 180;
	const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
	return { x: y * sin - x * cos, y: -x * sin - y * cos, angle };
}
