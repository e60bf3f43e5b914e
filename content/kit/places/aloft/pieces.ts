/*
 * Lists the large things that can hang below a ceiling, and joins the drawing functions of the
 * files beside it to their measures. Whoever has a name finds the piece here and calls its draw
 * with a site to get the markup. Making the table draws nothing: the functions are only handed
 * over.
 */
import type { Markup } from "../../shapes";
import type { Site } from "../place";
import { canopy, ceilingFan, cranes, laundry, mobile, paperBalls } from "./home";
import { copperHood, glasses, larder, plateRack, wares } from "./kitchen";
import { palaceLantern, parasols, redLanterns } from "./ofOld";
import { ballNet, kite, planets } from "./school";
import { chandelier, spotlights } from "./shows";
import { boiler, chartScreens, coneLamp, duct, hallClock, heartScreens, surgicalLamp } from "./work";

/** Something large below a ceiling. */
interface Piece {
	/** How far it reaches to either side. */
	readonly wide: number;
	/** Where it ends below. */
	readonly foot: number;
	readonly draw: (site: Site) => Markup;
	/** The room does without, where the level has such a thing itself: words of their names. */
	readonly unless?: string;
	/** It lights the room at night. */
	readonly isLamp?: boolean;
}

/**
 * Without a fourth argument unless is undefined, as for the boiler. isLamp stays unset.
 */
const of = (wide: number, foot: number, draw: Piece["draw"], unless?: string): Piece => ({
	wide,
	foot,
	draw,
	unless,
});
/**
 * What is made here shares one list of words, so a lamp of the level's own counts against each of
 * these alike.
 */
const lamp = (wide: number, foot: number, draw: Piece["draw"]): Piece => ({
	wide,
	foot,
	draw,
	unless: "lamp|lantern|bulb",
	isLamp: true,
});

/**
 * The measures are written by hand and have to follow the drawings. The hall clock has its middle
 * at 130 and a radius of 134: it ends at 264, within its foot of 266. The faint shadow on the wall
 * reaches further and is not counted.
 */
export const PIECES = {
	copperHood: of(225, 292, copperHood, "hood"),
	larder: of(262, 290, larder, "garlic|pepper|corn|sausage"),
	wares: of(275, 272, wares, "basket|bucket|broom"),
	plateRack: of(250, 262, plateRack, "plate|cup|teapot|dish"),
	glasses: of(258, 242, glasses, "glass|bottle|wine"),
	ceilingFan: lamp(280, 202, ceilingFan),
	paperBalls: lamp(245, 290, paperBalls),
	cranes: of(275, 272, cranes, "crane|bird"),
	laundry: of(275, 278, laundry, "shirt|sock|laundry|clothes|washing"),
	mobile: of(290, 270, mobile, "moon|star"),
	canopy: of(290, 298, canopy, "canopy"),
	planets: of(285, 270, planets, "planet|globe"),
	kite: of(265, 290, kite, "kite"),
	ballNet: of(160, 296, ballNet, "ball"),
	duct: of(285, 214, duct, "fan"),
	hallClock: of(160, 266, hallClock, "clock|oclock|watch"),
	surgicalLamp: lamp(205, 280, surgicalLamp),
	heartScreens: of(275, 268, heartScreens, "screen|television"),
	chartScreens: of(275, 268, chartScreens, "screen|television|chart"),
	spotlights: of(290, 210, spotlights, "spotlight"),
	chandelier: lamp(225, 284, chandelier),
	boiler: of(250, 304, boiler),
	coneLamp: lamp(200, 264, coneLamp),
	parasols: of(285, 288, parasols, "umbrella"),
	redLanterns: lamp(262, 286, redLanterns),
	palaceLantern: lamp(185, 300, palaceLantern),
} satisfies Record<string, Piece>;

/**
 * The table is checked with satisfies, which keeps its keys: this is a union of the names, not any
 * string.
 */
export type PieceName = keyof typeof PIECES;
