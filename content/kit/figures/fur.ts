import { quiet } from "../shapes";
import type { Tail } from "./tails";

/**
 * The animals of which the icon set has only a face, one a line: name; colours of the body, of the belly, and of arms and
 * legs; its tail. Whoever has such a head gets a body to it.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
const TABLE = `
bear #a56953 #e2ab7c #a56953 stub
polar-bear #f4f4f4 #ffffff #f4f4f4 stub
panda #f4f4f4 #ffffff #635994 stub
fox #ff822d #ffdea7 #ff822d brush
wolf #9b9b9b #d3d3d3 #9b9b9b brush
raccoon #9b9b9b #d3d3d3 #636363 brush
lion #ffb02e #ffdea7 #ffb02e tuft
tiger-face #ff822d #f3eef8 #ff822d long
cat-face #ffb02e #ffdea7 #ffb02e long
dog-face #f3c07b #ffdea7 #f3c07b long
dog-face-without-tongue #f3c07b #ffdea7 #f3c07b long
monkey-face #7d4533 #e39d89 #7d4533 long
mouse-face #cdc4d6 #ece6f2 #cdc4d6 long
rabbit-face #cdc4d6 #f4f4f4 #cdc4d6 stub
pig-face #ff9d97 #fbb8ab #ff9d97 curl
cow-face #f1ecea #ffffff #5d5863 tuft
boar #6d4534 #a56953 #6d4534 tuft
chicken #ffffff #fff1d6 #ffffff stub
frog #66c24a #f6e6a4 #66c24a none
dragon-face #44b870 #f7d36a #44b870 long
robot #cdc4d6 #00a6ed #9b93a6 none
alien #7ec537 #b0e070 #7ec537 none
ogre #d41c52 #f0587e #4b2f63 none
`;

type Color = `#${string}`;

interface Fur {
	readonly body: Color;
	readonly belly: Color;
	readonly limbs: Color;
	readonly tail: Tail;
}

/** As quiet as the icon of the head. */
const paint = (color: Color) => quiet(color) as Color;

const furs = new Map(
	TABLE.trim()
		.split("\n")
		.map((line): [string, Fur] => {
			const [name, body, belly, limbs, tail] = line.split(" ") as [string, Color, Color, Color, Tail];
			return [name, { body: paint(body), belly: paint(belly), limbs: paint(limbs), tail }];
		}),
);

/** The fur of an animal whose icon is only a face; nothing for all others. */
export const furOf = (icon: string): Fur | undefined => furs.get(icon);
