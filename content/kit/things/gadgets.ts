import type { Picture } from "../../../engine";
import { icon } from "../icons";
import { at, box, disc, faint, line, markup, oval, picture, shape, times } from "../shapes";
import { qrCode } from "./qrCode";

/** What nobody had in the old days, drawn so that nobody takes it for something older. */

const GLASS = "#232a36";
const LIT = "#53e0c0";
const BODY = "#f4f7fa";
const GREY = "#b9c5cf";

/** A stroke of lightning, 20 wide. */
const bolt = (x: number, y: number, scale = 1, color = "#ffd23e") =>
	at(x, y, shape("M12 0L0 18H8L5 32L20 11H11z", color), scale);

/** A square watch whose screen is lit. */
export const smartWatch = (): Picture =>
	picture("smart watch", 76, 110, () =>
		[
			box(20, 0, 36, 110, "#ff7a59", 10),
			box(6, 22, 64, 66, "#4b5563", 18),
			box(11, 27, 54, 56, GLASS, 14),
			line("M22 55a16 16 0 1 1 32 0", "#53d06a", 6),
			line("M54 55a16 16 0 0 1 -24 14", "#ff4f7b", 6),
			box(70, 44, 5, 18, GREY, 2),
		].join(""),
	);

/** A dark box before the eyes, with its band. */
export const vrHeadset = (): Picture =>
	picture("VR headset", 120, 66, () =>
		[
			box(0, 20, 120, 16, "#4b5563", 6),
			shape(
				"M24 4H96Q110 4 110 20V42Q110 60 94 60H78Q70 60 66 52Q60 44 54 52Q50 60 42 60H26Q10 60 10 42V20Q10 4 24 4z",
				GLASS,
			),
			box(22, 14, 76, 22, "#3b82f6", 11),
			box(30, 18, 34, 6, "#a5d3ff", 3),
		].join(""),
	);

/** A ring on a foot, out of which the wind comes. */
export const bladelessFan = (): Picture =>
	picture("bladeless fan", 90, 170, () =>
		[
			faint(0.35, oval(45, 52, 30, 40, "#ffffff")),
			line("M45 8C66 8 78 28 78 52S66 96 45 96S12 76 12 52S24 8 45 8z", BODY, 13),
			line("M45 15C60 15 71 32 71 52S60 89 45 89S19 72 19 52S30 15 45 15z", "#3f8ef0", 3),
			box(30, 98, 30, 60, BODY, 8),
			box(24, 152, 42, 16, GREY, 6),
			disc(45, 128, 6, "#3f8ef0"),
		].join(""),
	);

/** A small fan for the hand, with its battery in the handle. */
export const handFan = (): Picture =>
	picture("hand fan", 70, 120, () =>
		[
			box(27, 60, 16, 56, "#ff9fbd", 8),
			disc(35, 35, 34, "#ff9fbd"),
			disc(35, 35, 28, "#fff4f7"),
			times(3, (i) => at(35, 35, oval(-5, -14, 9, 12, "#7cc4f2"), 1, i * 120)),
			disc(35, 35, 6, "#ff6f9c"),
			disc(35, 84, 4, "#53d06a"),
		].join(""),
	);

/** A racket that stings the mosquitoes. */
export const mosquitoBat = (): Picture =>
	picture("mosquito bat", 80, 150, () =>
		[
			box(33, 84, 14, 62, "#2fb673", 7),
			disc(40, 44, 42, "#2fb673"),
			disc(40, 44, 34, "#eaf6ef"),
			line("M10 32H70M7 44H73M10 56H70M28 12V76M40 10V78M52 12V76", GREY, 2),
			bolt(24, 18, 1.6),
			disc(40, 104, 4, "#f0464d"),
		].join(""),
	);

/** Coffee to carry away. */
export const paperCup = (): Picture =>
	picture("paper cup", 70, 104, () =>
		[
			shape("M8 22H62L55 102H15z", "#fffaf2"),
			shape("M10 42H60L57 78H13z", "#a8683c"),
			oval(35, 60, 9, 13, "#fff0dc"),
			line("M37 49Q31 60 35 71", "#a8683c", 3),
			box(3, 12, 64, 14, "#4a3a34", 6),
			box(12, 2, 46, 12, "#5d4a42", 5),
		].join(""),
	);

/** It feeds a phone through its cable. */
export const powerBank = (): Picture =>
	picture("power bank", 110, 86, () =>
		[
			line("M62 20C96 4 104 34 92 66", BODY, 6),
			box(85, 62, 14, 20, GREY, 3),
			box(4, 14, 66, 68, "#3f8ef0", 11),
			bolt(25, 24, 1.2),
			times(4, (i) => disc(20 + i * 11, 72, 3.4, i < 3 ? "#9dffb0" : "#2b62ad")),
		].join(""),
	);

/** A black plate of glass with a ring that glows. */
export const inductionCooker = (): Picture =>
	picture("induction cooker", 130, 70, () =>
		[
			shape("M18 4H112L128 54H2z", GLASS),
			oval(65, 26, 36, 14, "#ff5a3c"),
			oval(65, 26, 30, 11, GLASS),
			oval(65, 26, 19, 7, "#ff8a5c"),
			oval(65, 26, 14, 5, GLASS),
			box(2, 54, 126, 13, "#4b5563", 4),
			[46, 65, 84].map((x) => disc(x, 60, 3.5, LIT)).join(""),
		].join(""),
	);

/** A round pot with a drawer. */
export const airFryer = (): Picture =>
	picture("air fryer", 96, 116, () =>
		[
			shape("M48 2Q90 4 92 62V98Q92 114 76 114H20Q4 114 4 98V62Q6 4 48 2z", "#39424e"),
			box(26, 20, 44, 22, "#11161e", 6),
			line("M35 26V36M44 26H50V31H44V36H50M59 26H64V36H59z", LIT, 2.6),
			line("M5 58H91", "#1d2430", 3),
			box(36, 66, 24, 34, "#ff9a3d", 8),
			box(42, 72, 12, 20, "#39424e", 5),
		].join(""),
	);

/** Two wheels and a board between them, which balances by itself. */
export const balanceBoard = (): Picture =>
	picture("balance board", 130, 50, () =>
		[
			disc(20, 29, 20, "#2b2b33"),
			disc(110, 29, 20, "#2b2b33"),
			disc(20, 29, 8, GREY),
			disc(110, 29, 8, GREY),
			shape("M10 8H56L65 14L74 8H120V22H78L65 30L52 22H10z", "#f0464d"),
			box(32, 20, 18, 7, "#8ff1ff", 3),
			box(80, 20, 18, 7, "#8ff1ff", 3),
		].join(""),
	);

/** Whoever reads its code with a phone may ride it. */
export const sharedBike = (): Picture =>
	picture("shared bike", 150, 104, () =>
		[
			[30, 120]
				.map((x) => disc(x, 74, 28, "#39424e") + disc(x, 74, 22, "#ffffff") + disc(x, 74, 5, "#39424e"))
				.join(""),
			line("M30 74L56 34H104L70 74z M50 24L70 74M120 74L100 18", "#ffb400", 9),
			line("M100 18H84M100 18L114 14", "#39424e", 7),
			box(36, 16, 30, 9, "#39424e", 4),
			at(60, 28, markup(qrCode(38))),
		].join(""),
	);

/** Feeds cars through a thick cable. */
export const chargingPost = (): Picture =>
	picture("charging post", 90, 150, () =>
		[
			line("M60 46C92 46 88 112 70 112", "#2b2b33", 7),
			box(8, 4, 56, 138, BODY, 12),
			box(2, 138, 68, 12, "#8794a3", 4),
			box(16, 14, 40, 30, GLASS, 6),
			line("M24 30H32L36 22L41 36L45 30H49", LIT, 3),
			box(16, 56, 40, 62, "#2fb673", 8),
			bolt(21, 62, 1.5, "#ffffff"),
			box(58, 102, 18, 24, "#2b2b33", 5),
		].join(""),
	);

/** Two without any wire, and their case. */
export const earbuds = (): Picture =>
	picture("earbuds", 100, 96, () =>
		[
			shape("M16 52Q16 40 28 40H72Q84 40 84 52z", GREY),
			[30, 70]
				.map(
					(x) =>
						box(x - 5, 18, 10, 40, "#ffffff", 5) + disc(x, 16, 13, "#ffffff") + disc(x, 16, 5, "#39424e"),
				)
				.join(""),
			box(12, 50, 76, 44, BODY, 18),
			line("M14 62H86", GREY, 3),
			disc(50, 76, 5, "#53d06a"),
		].join(""),
	);

/** A screen to write and to read on. */
export const tablet = (): Picture =>
	picture("tablet", 120, 90, () =>
		[
			box(0, 0, 120, 90, "#39424e", 10),
			box(7, 7, 106, 76, "#e9f5ff", 4),
			box(14, 14, 42, 30, "#ff9a3d", 4),
			shape("M29 20L44 29L29 38z", "#ffffff"),
			line("M64 18H104M64 29H104M64 40H90M16 56H104M16 68H76", "#8fb2cf", 4),
		].join(""),
	);

/** A flat one that sweeps the floor by itself. */
export const sweeper = (): Picture =>
	picture("sweeper", 124, 44, () =>
		[
			oval(62, 28, 62, 16, "#39424e"),
			oval(62, 18, 62, 17, "#dfe6ec"),
			oval(62, 16, 34, 9, GREY),
			disc(108, 20, 5, "#53d06a"),
		].join(""),
	);

/** It answers whoever speaks to it. */
export const smartSpeaker = (): Picture =>
	picture("smart speaker", 96, 112, () =>
		[
			line("M8 30Q0 46 8 62M88 30Q96 46 88 62", "#3f8ef0", 5),
			box(18, 8, 60, 102, "#8794a3", 20),
			times(5, (i) => line(`M26 ${42 + i * 13}H70`, "#6c7988", 4)),
			oval(48, 20, 30, 13, GLASS),
			line("M24 20a24 9 0 1 0 48 0a24 9 0 1 0 -48 0", LIT, 4),
		].join(""),
	);

/** A ring of light round a phone, for whoever shows himself to the world. */
export const ringLight = (): Picture =>
	picture("ring light", 100, 170, () =>
		[
			line("M50 92V130M50 126L22 166M50 126L78 166M50 126V166", "#39424e", 6),
			disc(50, 50, 50, "#fff1c4"),
			disc(50, 50, 45, "#ffffff"),
			disc(50, 50, 33, "#cfe6f5"),
			at(22, 22, markup(icon("mobile-phone", 56))),
		].join(""),
	);

/** Holds what a computer knows. */
export const memoryStick = (): Picture =>
	picture("memory stick", 110, 46, () =>
		[
			box(74, 9, 34, 28, GREY, 3),
			box(84, 14, 7, 6, "#5b6573") + box(84, 26, 7, 6, "#5b6573"),
			box(2, 2, 74, 42, "#f0464d", 10),
			disc(16, 23, 6, "#ffffff"),
			line("M34 23H62M56 16L63 23L56 30", "#ffffff", 4),
		].join(""),
	);

/** A meal that cooks itself in its box. */
export const selfHeatingPot = (): Picture =>
	picture("self-heating pot", 110, 106, () =>
		[
			line("M36 26Q28 16 36 4M56 26Q48 16 56 4M76 26Q68 16 76 4", "#ffffff", 5),
			shape("M8 46H102L92 104H18z", "#e23b3b"),
			box(2, 32, 106, 18, "#2b2b33", 7),
			disc(55, 76, 19, "#ffd23e"),
			at(39, 60, markup(icon("hot-pepper", 32))),
		].join(""),
	);

/** The box on the back of whoever brings a meal. */
export const deliveryBox = (): Picture =>
	picture("delivery box", 100, 100, () =>
		[
			box(4, 16, 92, 82, "#ffc529", 9),
			box(4, 16, 92, 18, "#2b2b33", 7),
			line("M34 16Q50 -4 66 16", "#2b2b33", 7),
			at(27, 42, markup(icon("steaming-bowl", 46))),
		].join(""),
	);

/** Tells how warm somebody is without touching him. */
export const thermometerGun = (): Picture =>
	picture("thermometer gun", 100, 92, () =>
		[
			shape("M50 40H78L88 88H62z", "#3f8ef0"),
			box(12, 8, 82, 38, BODY, 12),
			box(2, 16, 16, 22, "#39424e", 5),
			box(46, 14, 38, 24, "#8fe8a8", 5),
			line("M53 20V32M60 20H66V26H60V32H66M72 20H77V32H72z", "#1c5a36", 2.6),
			box(46, 46, 10, 14, "#f0464d", 4),
		].join(""),
	);
