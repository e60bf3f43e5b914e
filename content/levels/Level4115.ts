/*
 * Builds a make-over level in which an old woman is got ready for her wedding picture. Small
 * functions draw in the units of the head or of the shoulders; marks holds what is on her face at
 * the start, makeup what the tools bring, and both become tilted things named after their keys.
 * The items then link tools to those names, and some form chains, as when the needle leaves a
 * spot, the ointment covers it and the drops clear that away. The dress comes last and swaps
 * apron, bow, hand and hanger for gown and veil.
 */
import type { Picture } from "../../engine";
import { Level4115, TOOLS_4115 } from "../../game/subLevelCode4/Level4115";
import { adore, breathe, littleArm, portrait } from "../kit/figures";
import { glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { dressingRoom, weddingHall } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	dots,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import {
	bathPuff,
	browPencil,
	colouredLenses,
	compact,
	eyeDrops,
	eyeShadows,
	lashCurler,
	ointment,
	powderPuff,
} from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { paperMotto } from "../scene/motto";
import { faceAt, faceBubble, nearFace, onFace, shoulders } from "../scene/nearFace";
import { person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { toolItems, worker } from "../scene/worker";

/**
 * EYES is shared by gaze and by the coloured lenses, so both move together when it changes. In
 * gaze the whites lie 0.85 to the right of each iris, at 11.4 and 20.3, which makes her look to
 * the left, where the dress hangs.
 */
export default level(Level4115, () => {
	/** Where the middle of each iris is, in the units of the head. */
	const EYES = [10.55, 19.45];

	/** Fifty years of laughing, and a few hairs that never stay where they belong. */
	const years = () =>
		faint(
			0.45,
			line("M12.4 10.6Q16 9.8 19.6 10.6M13.2 11.8Q16 11.2 18.8 11.8", "#b9795c", 0.3) +
				line(
					"M7.6 17.4L6.4 16.9M7.6 18.2L6.3 18.4M24.4 17.4L25.6 16.9M24.4 18.2L25.7 18.4",
					"#b9795c",
					0.28,
				) +
				line("M11.4 21.4Q10.4 23 10.8 25M20.6 21.4Q21.6 23 21.2 25", "#b9795c", 0.34) +
				line("M14.2 28.2Q16 28.9 17.8 28.2", "#b9795c", 0.3),
		) +
		faint(0.6, line("M9 8Q12 4.6 16 4.4M12 8.2Q14 6 17 5.6M23.4 8.4Q21.6 5.6 18.6 4.8", "#e6e6ea", 0.3)) +
		line("M6.6 9.4Q5 11.4 5.4 13.6M25.6 9.6Q27 11 26.8 12.8M14 3.6Q13 1.8 11.4 1.6", "#9b9aa4", 0.28);
	/** Light from the upper left: round cheeks, a nose that stands out, and soft shade at the temples and below the lips. */
	const form = () =>
		glow(24.6, 19, 2.6, 7, "#a8583c", 0.4) +
		glow(7.2, 21.5, 1.8, 5.2, "#a8583c", 0.26) +
		glow(16, 29.6, 6.6, 1.5, "#a8583c", 0.4) +
		glow(10, 20.6, 2.7, 2.3, "#ff8f78", 0.5) +
		glow(22, 20.6, 2.7, 2.3, "#ff8f78", 0.5) +
		glow(9.5, 19.8, 1.5, 0.9, "#fff1dd", 0.7) +
		glow(21.4, 19.8, 1.4, 0.8, "#fff1dd", 0.6) +
		glow(17.4, 20.3, 1.3, 1.5, "#a8583c", 0.42) +
		glow(15.6, 19.4, 0.7, 1.1, "#fff1dd", 0.8);
	/** She has eyes for the dress only. */
	const gaze = () =>
		EYES.map(
			(x) =>
				oval(x + 0.85, 16.95, 1.95, 1.56, "#ffffff") +
				disc(x, 16.8, 1.5, "#7d4534") +
				disc(x, 16.8, 0.95, "#14090a") +
				disc(x - 0.5, 16.2, 0.4, "#ffffff"),
		).join("");
	/** What is on the face, and what comes onto it, in the units of the head. */
	const marks = {
		/** She has wiped her face with three fingers. */
		flour: () =>
			line("M7.6 18.9Q9.6 18.7 12 20.3M7 20.7Q9.4 20.6 11.6 22.2M7.5 22.6Q9 22.6 10.6 23.7", "#e3d3c4", 1.5) +
			line("M7.6 18.7Q9.6 18.5 12 20.1M7 20.5Q9.4 20.4 11.6 22M7.5 22.4Q9 22.4 10.6 23.5", "#ffffff", 1.3) +
			shape(
				"M18.6 10.2Q19.4 8.6 21 9.4Q22.6 8.6 23.4 10Q25 10.8 23.8 12Q22.6 13 21.2 12.2Q19 13 18.6 11.6Q17.6 11 18.6 10.2z",
				"#ffffff",
			) +
			dots("#ffffff", 0.42, [
				[12.6, 19.4],
				[13.3, 21],
				[24.6, 13],
				[17.4, 12.2],
				[19.6, 27.6],
				[20.6, 26.8],
			]),
		pimple: () =>
			disc(21.6, 21.3, 1.5, "#f08a80") +
			disc(21.6, 21.2, 1, "#e0453f") +
			oval(21.3, 20.9, 0.42, 0.34, "#ffffff"),
		/** She laughs, and there it is, on a tooth. */
		leek: () =>
			shape("M11.8 22.6Q16 24 20.2 22.6Q19.4 27.2 16 27.2Q12.6 27.2 11.8 22.6z", "#8f2f45") +
			shape("M12.3 22.9Q16 24.2 19.7 22.9L19.1 24.9Q16 25.8 12.9 24.9z", "#fffaf0") +
			line("M14.6 23.6v1.7M17.4 23.6v1.7", "#dccfc4", 0.2) +
			shape("M16.8 23.4Q19.2 23 19 25.2Q17.2 25.8 16.8 23.4z", "#3aa655") +
			line("M17 23.6L18.6 25", "#8fd86a", 0.25),
	};
	// Each of these is hidden when the things are made, while those in marks are not, so the
	// object a drawing is put in decides whether it shows at the start. Some are also drawn again
	// for the bride in the last scene, at 7.2, because a head of 32 units has to fill a picture
	// 230 wide.
	const makeup = {
		spot: () => disc(21.4, 21.6, 0.75, "#f28b8b"),
		// Same middle as the spot and a larger radius, 1.3 against 0.75, so it hides the spot
		// fully. Move one and the other must go along.
		salve: () => disc(21.4, 21.6, 1.3, "#ffffff"),
		/** The bags under her eyes are gone. */
		puffed: () => line("M10.9 19.7Q12.2 19.7 13.2 18.9M21.1 19.7Q19.8 19.7 18.8 18.9", "#ffdcbf", 1.9),
		cheeks: () => oval(10, 21.2, 1.9, 1.2, "#ff9eb0") + oval(22, 21.2, 1.9, 1.2, "#ff9eb0"),
		// A curve like this reaches only halfway to its control point: from 15.2 towards 13.5 it
		// rises to 14.35, which keeps it between the eye and the brow.
		shadow: () => line("M9 15.2Q11.5 13.5 14 15.2M18 15.2Q20.5 13.5 23 15.2", "#b48ae0", 1),
		// A radius of 1.4 leaves a rim of 0.1 of the brown iris, which has 1.5. The blue disc
		// covers pupil and glint, so both are drawn again on top, and that order has to stay.
		lenses: () =>
			EYES.map(
				(x) =>
					disc(x, 16.8, 1.4, "#3f8fd0") + disc(x, 16.8, 0.7, "#152235") + disc(x - 0.4, 16.2, 0.3, "#ffffff"),
			).join(""),
		// Three for each eye, mirrored about x 16: the starts 9 and 23, 9.4 and 22.6, 10.1 and
		// 21.9 each add up to 32.
		lashes: () =>
			line(
				"M9 16.6l-1.3 -.5M9.4 15.9l-1.1 -.9M10.1 15.4l-.7 -1M23 16.6l1.3 -.5M22.6 15.9l1.1 -.9M21.9 15.4l.7 -1",
				"#2b1f1c",
				0.5,
			),
		brows: () => line("M9.3 14.1Q11.2 12.8 13.2 13.3M22.7 14.1Q20.8 12.8 18.8 13.3", "#5a3a2a", 1.15),
		smile: () =>
			shape("M12.6 23Q16 24 19.4 23Q18.8 26 16 26Q13.2 26 12.6 23z", "#ffffff") +
			line("M12.6 23Q16 24 19.4 23Q18.8 26 16 26Q13.2 26 12.6 23z", "#a8505a", 0.5),
		// It follows the outline of the smile, a little wider and lower: 12.4 to 19.6 instead of
		// 12.6 to 19.4. Being a stroke, it leaves the teeth to be seen.
		lips: () => line("M12.4 23Q16 24.3 19.6 23Q18.8 26.3 16 26.3Q13.2 26.3 12.4 23z", "#e02448", 1),
	};
	/** Her head lies in her hand: she has dreamt of it for fifty years. */
	const TILT = 7;
	// The face and what lies on it pass through here, so they keep one angle and nothing slides
	// out of place. The veil is the exception, with a turn of 3 of its own. As turned gives back a
	// Thing, hidden can still follow.
	const tilted = (one: Thing) => one.turned(TILT);
	// The arm runs from below the picture, at y 540 of 520, up to the closed hand, so no cut end
	// shows. The sleeve is painted after it, in the colour that the shoulders with the apron have
	// too; change both or neither.
	const dreams = picture(
		"arm of a dreamer",
		400,
		520,
		() =>
			littleArm(
				[
					[80, 540],
					[196, 420],
					[212, 276],
				],
				{ color: "#b48ae0", thick: 43, hand: "#fdd3b4", grasp: "closed" },
			) +
			// The sleeve is wider than her wrist.
			lit("#b48ae0", (fill) => shape("M148 236Q212 254 284 244Q292 420 250 560H40Q136 440 148 236z", fill)) +
			line("M148 238Q212 256 284 246", "#d3b4f2", 16),
	);
	/** Her sleeves are gathered at the shoulders and fall in folds. */
	const sleeves = () =>
		line("M176 300Q150 210 196 118M524 300Q550 210 504 118", "#8a64c0", 8) +
		line(
			"M150 142Q120 176 112 236M112 168Q82 204 76 262M76 206Q54 236 48 286M550 142Q580 176 588 236M588 168Q618 204 624 262M624 206Q646 236 652 286",
			"#9a74d0",
			7,
		) +
		line("M168 128Q138 150 124 184M532 128Q562 150 576 184", "#d3b4f2", 6);
	/** She has come from the kitchen: a heart on its bib, and flour. */
	const apron = () =>
		sleeves() +
		line("M252 150Q250 70 282 6M448 150Q450 70 418 6", "#f3e4cc", 24) +
		box(222, 122, 256, 600, "#e9899b", 26) +
		box(234, 134, 232, 590, "#fffaf0", 20) +
		times(6, (i) => disc(262 + i * 35, 152, 5, "#e9899b")) +
		line(
			"M262 300Q286 420 268 700M438 296Q418 430 440 700M322 330Q334 460 318 700M384 340Q376 470 392 700",
			"#ecdcc4",
			8,
		) +
		shape(
			"M350 262C300 226 296 196 318 186C336 178 348 192 350 202C352 192 364 178 382 186C404 196 400 226 350 262z",
			"#e9899b",
		) +
		oval(270, 232, 20, 13, "#f1e2ca") +
		oval(436, 206, 15, 10, "#f1e2ca");
	// Nine pearls hang in half a sine wave: the first and the last lie at y 128, the fifth, at x
	// 350, at 128 + 34 = 162. With 26 from one to the next and a width of 22, they don't touch.
	const pearls = () =>
		times(9, (i) => disc(246 + i * 26, 128 + 34 * Math.sin((i * Math.PI) / 8), 11, "#fff6e0"));
	// Drawn in the units of the head and used three times: on her face, on the bride and on the
	// screen of the camera, so a change shows in all three. The flowers follow half a sine wave
	// too, from y 5.4 at the ends up to about 3 in the middle.
	const veil = () =>
		shape(
			"M3 15Q2 1 16 0.6Q30 1 29 15L31 30Q31 32 28.7 32T26.4 30Q27 8 16 7.4Q5 8 5.6 30Q5.6 32 3.3 32T1 30z",
			"#ffffff",
		) +
		times(7, (i) => disc(7.4 + i * 2.9, 5.4 - 2.4 * Math.sin(i * 0.52), 1, i % 2 ? "#ff9eb0" : "#ffd9e2"));

	// The larger blue-grey outline lies beneath the white one and shows as an edge, without which
	// the white would be lost on a light ground. The dress on the hanger is this picture at 2.5
	// times its size, so 100 becomes the full width of 250.
	const weddingDress = picture(
		"wedding dress",
		100,
		100,
		() =>
			shape("M36 4L50 16L64 4L66 40L96 92Q50 106 4 92L34 40z", "#9fb3cc") +
			shape("M39 10L50 21L61 10L62 42L89 89Q50 100 11 89L38 42z", "#ffffff") +
			box(37, 38, 26, 7, "#ff9eb0", 3),
	);
	/** It has been waiting on its hanger since this morning. */
	const waiting = picture(
		"dress on its hanger",
		250,
		400,
		() =>
			// It hangs from a peg in the wall.
			disc(134, 10, 13, "#7a4a2c") +
			disc(131, 7, 6, "#c08a5c") +
			line("M125 34Q125 4 142 10T128 40L70 74M128 40L182 74", "#8a5a35", 8) +
			at(0, 66, markup(weddingDress), 2.5) +
			line("M96 190L62 290M125 190V300M154 190L190 290", "#dfe4ee", 6) +
			disc(125, 168, 9, "#ff7f9c"),
	);
	/** The same on the head of the bride as she stands there. */
	const bridal = overHead(
		picture("bride's make-up", 230, 230, () =>
			at(0, 0, [veil, makeup.shadow, makeup.brows, makeup.cheeks].map((draw) => draw()).join(""), 7.2),
		),
	);
	/** In the light of the lamps round the mirror, a flower for her in his hand. */
	const reflected = drawing(
		{ name: "husband in the mirror", flat: true },
		176,
		312,
		() =>
			glow(88, 110, 88, 130, "#fff0c8", 0.9) +
			cutTo(
				0,
				0,
				176,
				312,
				lit("#3f66a8", (fill) => shape("M0 320V206Q8 160 66 150H110Q168 160 176 206V320z", fill)) +
					shape("M62 148L88 204L114 148z", "#fffaf2") +
					shape("M82 160h12l6 38l-12 16l-12 -16z", "#e0405a") +
					line("M62 150L84 218M114 150L92 218", "#2c4a80", 7) +
					line("M34 230Q40 270 36 312", "#2c4a80", 5),
			) +
			hang(portrait("old-man", 156, { face: "loving" }), 88, 82) +
			hang(icon("rose", 84), 40, 222) +
			lit("#ffcaa2", (fill) => oval(46, 252, 21, 17, fill)) +
			line("M34 246h20M33 254h20", "#d9946c", 3),
	);
	// Legs first, then the body over their upper ends, and side last, so its details lie on the
	// body, which spans 24 to 216 and 36 to 158. On the screen the veil is scaled by 50 / 32 to
	// suit a portrait of 50: its middle falls at 111 + 16 * 1.5625 = 136, the x of her portrait.
	const onLegs = (name: string, side: () => Markup) =>
		picture(
			name,
			240,
			330,
			() =>
				line("M120 130L40 326M120 130L200 326M120 130V326", "#4b3a34", 12) +
				box(80, 14, 80, 40, "#3a3340", 8) +
				box(24, 36, 192, 122, "#4f4760", 18) +
				side(),
		);
	/** From behind: it has them both in view. */
	const camera = onLegs(
		"camera on its legs",
		() =>
			box(48, 52, 120, 90, "#fff0f3", 6) +
			shape("M52 138Q54 116 80 116T108 142H56Q52 142 52 138z", "#2c4a80") +
			shape("M108 142Q110 118 136 118T164 142z", "#ffffff") +
			hang(portrait("old-man", 50), 80, 96) +
			hang(portrait("old-woman", 50), 136, 99) +
			at(111, 72, veil(), 50 / 32) +
			disc(192, 74, 10, "#f0464d"),
	);
	/** It has been waiting for her, too. */
	const lens = onLegs(
		"lens of the camera",
		() =>
			box(90, 22, 60, 22, "#fff3c8", 5) +
			disc(120, 97, 54, "#2f2a3a") +
			disc(120, 97, 43, "#6d6680") +
			disc(120, 97, 33, "#28304f") +
			disc(120, 97, 20, "#4a6fb0") +
			disc(108, 84, 9, "#dbeafc") +
			disc(196, 58, 8, "#f0464d"),
	);

	// A tool added to TOOLS_4115 won't compile until it has a picture here.
	const pictures: Readonly<Record<keyof typeof TOOLS_4115, Picture>> = {
		口红: icon("lipstick"),
		眼影盘: eyeShadows(),
		衣服: weddingDress,
		粉扑: powderPuff(),
		沐浴球: bathPuff(),
		精华: eyeDrops(),
		发绳: icon("ribbon"),
		眉笔: browPencil(),
		牙刷: icon("toothbrush"),
		美瞳: colouredLenses(),
		药膏: ointment(),
		睫毛夹: lashCurler(),
		挤痘针: icon("sewing-needle"),
		腮红: compact("#ff8fa8", "#f2b84b"),
	};
	// After the tool's name come what goes, what comes and the hint. With undefined in second
	// place a tool only adds, as the lashes and the lipstick do; with undefined in third place it
	// only removes, as with the flour. The names are those of the things below, so a key renamed
	// in marks or makeup must be renamed in the items as well.
	const tool = toolItems(pictures);

	return {
		row: {
			configId: 4115,
			levelName: "奶奶的婚纱照",
			title: "结婚五十年，还没拍过婚纱照！\n把奶奶打扮好，最后穿婚纱",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		...barScene(Level4115, {
			place: dressingRoom({ only: ["mirror"], seed: 7 }),
			things: [
				paperMotto("永远十八"),
				thing("waiting", waiting).at(-256, 300).scaled(0.82),
				thing("", lens).at(-286, -96).scaled(0.86),
				// Her husband can't wait: the mirror tells.
				thing("", reflected).at(183, 230),
				shoulders("apron", "#b48ae0", apron),
				shoulders("gown", "#fdf8f2", pearls).hidden(),
				tilted(nearFace("face", "old-woman")),
				tilted(onFace("form", form)),
				tilted(onFace("gaze", gaze)),
				tilted(onFace("years", years)),
				Object.entries(marks).map(([name, draw]) => tilted(onFace(name, draw))),
				Object.entries(makeup).map(([name, draw]) => tilted(onFace(name, draw)).hidden()),
				tilted(faceAt(thing("bow", icon("ribbon", 150)), 14.5, 3.4)).hidden(),
				onFace("veil", veil).turned(3).hidden(),
				thing("hand", dreams).at(-168, -262),
				worker("fa", TOOLS_4115, pictures).at(0, 290),
				worker("lian", TOOLS_4115, pictures).at(-60, 0),
				worker("yan", TOOLS_4115, pictures).at(0, 70),
				worker("meimao", TOOLS_4115, pictures).at(0, 130),
				worker("doudou", TOOLS_4115, pictures).at(120, -20),
				worker("zui", TOOLS_4115, pictures).at(20, -60),
				new Thing("tou").at(0, 0).size(560, 700),
				group(
					"win",
					thing("", weddingHall()),
					person("ye_ye", "old-man", { clothes: "suit", top: "navy" }, { idle: adore() })
						.at(-172, -230)
						.scaled(1.1),
					person(
						"nai_nai",
						"old-woman",
						{ clothes: "gown", top: "white", trim: "pink", hat: bridal, holds: icon("bouquet", 110) },
						{ idle: breathe({ face: "happy" }) },
					)
						.at(148, -230)
						.scaled(1.1),
					thing("", camera).at(0, -400),
				)
					.above(16)
					.hidden(),
			],
			onto: "tou",
			items: {
				沐浴球: tool("沐浴球", "flour", undefined, "用沐浴球擦掉脸上的面粉"),
				挤痘针: tool("挤痘针", "pimple", "spot", "用挤痘针挑掉痘痘"),
				药膏: tool("药膏", "spot", "salve", "痘挑掉了，抹点药膏"),
				精华: tool("精华", "salve", undefined, "先抹药膏，再滴精华"),
				粉扑: tool("粉扑", undefined, "puffed", "用粉扑拍拍脸，像拍面团"),
				美瞳: tool("美瞳", undefined, "lenses", "给眼睛戴上美瞳"),
				眉笔: tool("眉笔", undefined, "brows", "用眉笔描黑白眉毛"),
				睫毛夹: tool("睫毛夹", undefined, "lashes", "先戴美瞳，再用睫毛夹夹睫毛"),
				牙刷: tool("牙刷", "leek", "smile", "用牙刷刷掉牙上的韭菜"),
				眼影盘: tool("眼影盘", undefined, "shadow", "先夹睫毛，再用眼影盘涂眼皮"),
				腮红: tool("腮红", undefined, "cheeks", "用腮红涂红脸蛋"),
				口红: tool("口红", undefined, "lips", "用口红涂嘴唇"),
				发绳: tool("发绳", undefined, "bow", "用发绳扎头发"),
				衣服: {
					...tool(
						"衣服",
						["apron", "bow", "hand", "waiting"],
						["gown", "veil"],
						"其他13样都用完，最后把“衣服”给她",
					),
					// What can lose does so on her, and not on whatever hangs or stands beside her.
					onto: [
						"face",
						"form",
						"gaze",
						"years",
						...Object.keys(marks),
						...Object.keys(makeup),
						"bow",
						"apron",
						"hand",
					],
				},
			},
			bubbles: [faceBubble("lao_nai_nai")],
			voices: { lao_nai_nai: "oldWoman", ye_ye: "oldMan", nai_nai: "oldWoman" },
			lines: {
				15: ["lao_nai_nai", "妆还没化完，急着穿什么！"],
				1: ["lao_nai_nai", "五十年前没钱拍，今天补上！"],
				2: ["lao_nai_nai", "妆还没化完！他会以为我要去买菜！"],
				5: ["lao_nai_nai", "痘还在呢！抹了药，它长得更壮。"],
				6: ["lao_nai_nai", "脸上还有个包，精华都让它喝了！"],
				7: ["lao_nai_nai", "眼睛还没睡醒呢，先别夹！"],
				8: ["lao_nai_nai", "睫毛还趴着呢，挡住眼影了！"],
				3: ["ye_ye", "姑娘，看见我老伴了吗？包饺子那个。"],
				4: ["nai_nai", "老头子！我就站在你面前！"],
			},
		}),
	};
});
