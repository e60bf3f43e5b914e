import type { Markup } from "../../shapes";
import {
	askew,
	bookshelves,
	calendar,
	clock,
	coats,
	dresses,
	photographs,
	plants,
	sconce,
	smallPicture,
	twoPictures,
} from "./atHome";
import { charts, cooler, drawn, goods, keys, map, pinboard, routes, screen } from "./atWork";
import { driedFlowers, garland, hoops, knot, mirror, plate, trays, weaving } from "./byHand";
import { bottles, cups, kitchenRack, strings, towels } from "./kitchenAndBath";
import { fan, moon, parasol, scroll, tablets } from "./ofOld";
import type { Tones } from "./tones";

/** Something that can hang there, with the room that it needs. */
interface Hanging {
	readonly width: number;
	readonly height: number;
	readonly draw: (tones: Tones) => Markup;
	/** The room does without, where the level has such a thing itself: words of their names. */
	readonly unless: string;
}

const of = (width: number, height: number, draw: Hanging["draw"], unless: string): Hanging => ({
	width,
	height,
	draw,
	unless,
});

const PICTURES = "painting|picture|photo|portrait|framed";

export const hangings = {
	photographs: of(362, 246, photographs, PICTURES),
	bookshelves: of(354, 256, bookshelves, "book|bookshelf"),
	plants: of(274, 236, plants, "plant|pot|potted|seedling|cactus"),
	coats: of(296, 230, coats, "coat|hat|scarf|bag"),
	scroll: of(140, 290, scroll, "scroll|painting"),
	clock: of(120, 236, clock, "clock|watch"),
	calendar: of(126, 176, calendar, "calendar"),
	trays: of(266, 226, trays, "basket"),
	sconce: of(120, 180, sconce, "lamp|candle|bulb|light|lantern"),
	kitchenRack: of(290, 232, kitchenRack, "ladle|spoon|jar"),
	strings: of(190, 190, strings, "garlic|onion|pepper"),
	towels: of(256, 206, towels, "towel"),
	bottles: of(232, 126, bottles, "bottle|lotion|brush"),
	map: of(340, 222, map, "map|globe"),
	drawn: of(356, 152, drawn, PICTURES),
	charts: of(272, 212, charts, "eye|bone"),
	screen: of(300, 330, screen, "curtain|drape"),
	pinboard: of(276, 186, pinboard, "note|board|memo"),
	cooler: of(280, 122, cooler, "cooler|fan|snow"),
	goods: of(378, 236, goods, "shelf"),
	tablets: of(296, 180, tablets, "menu|sign"),
	cups: of(300, 156, cups, "cup|pot|tea|coffee|beverage|mug"),
	fan: of(300, 212, fan, "fan"),
	moon: of(242, 248, moon, "window"),
	dresses: of(314, 216, dresses, "dress|shirt|coat|kimono"),
	routes: of(334, 196, routes, "map|globe"),
	garland: of(380, 124, garland, "flower|rose|bouquet"),
	askew: of(250, 176, askew, PICTURES),
	keys: of(216, 164, keys, "key"),
	mirror: of(200, 206, mirror, "mirror|sun"),
	weaving: of(170, 250, weaving, "carpet|cloth"),
	knot: of(122, 216, knot, "knot"),
	driedFlowers: of(130, 180, driedFlowers, "flower|rose|bouquet|tulip|sunflower"),
	twoPictures: of(124, 212, twoPictures, PICTURES),
	smallPicture: of(124, 114, smallPicture, PICTURES),
	plate: of(126, 130, plate, "plate|dish"),
	hoops: of(176, 212, hoops, "needle|thread|yarn"),
	parasol: of(222, 228, parasol, "umbrella"),
} as const satisfies Record<string, Hanging>;

export type HangingName = keyof typeof hangings;
