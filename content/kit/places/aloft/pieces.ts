import type { Markup } from "../../shapes";
import type { Site } from "../place";
import { canopy, ceilingFan, laundry, mobile, paperBalls } from "./home";
import { copperHood, glasses, larder, plateRack, wares } from "./kitchen";
import { palaceLantern, parasols, redLanterns } from "./ofOld";
import { ballNet, kite, planets } from "./school";
import { chandelier, spotlights } from "./shows";
import { boiler, chartScreens, coneLamp, duct, hallClock, heartScreens, surgicalLamp } from "./work";

/** Something large below a ceiling. */
interface Piece {
	/** How far it reaches to either side. */
	readonly wide: number;
	readonly draw: (site: Site) => Markup;
	/** The room does without, where the level has such a thing itself: words of their names. */
	readonly unless?: string;
	/** It lights the room at night. */
	readonly isLamp?: boolean;
}

const of = (wide: number, draw: Piece["draw"], unless?: string): Piece => ({ wide, draw, unless });
const lamp = (wide: number, draw: Piece["draw"]): Piece => ({
	wide,
	draw,
	unless: "lamp|lantern|bulb",
	isLamp: true,
});

export const PIECES = {
	copperHood: of(225, copperHood, "hood"),
	larder: of(262, larder, "garlic|pepper|corn|sausage"),
	wares: of(275, wares, "basket|bucket|broom"),
	plateRack: of(250, plateRack, "plate|cup|teapot|dish"),
	glasses: of(258, glasses, "glass|bottle|wine"),
	ceilingFan: lamp(280, ceilingFan),
	paperBalls: lamp(245, paperBalls),
	laundry: of(275, laundry, "shirt|sock|laundry"),
	mobile: of(290, mobile, "moon|star"),
	canopy: of(290, canopy, "canopy"),
	planets: of(285, planets, "planet|globe"),
	kite: of(265, kite, "kite"),
	ballNet: of(160, ballNet, "ball"),
	duct: of(285, duct, "fan"),
	hallClock: of(160, hallClock, "clock|oclock|watch"),
	surgicalLamp: lamp(205, surgicalLamp),
	heartScreens: of(275, heartScreens, "screen|television"),
	chartScreens: of(275, chartScreens, "screen|television|chart"),
	spotlights: of(290, spotlights, "spotlight"),
	chandelier: lamp(225, chandelier),
	boiler: of(250, boiler),
	coneLamp: lamp(200, coneLamp),
	parasols: of(285, parasols, "umbrella"),
	redLanterns: lamp(262, redLanterns),
	palaceLantern: lamp(185, palaceLantern),
} satisfies Record<string, Piece>;

export type PieceName = keyof typeof PIECES;
