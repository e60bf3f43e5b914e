import { Level4146 } from "../../game/subLevelCode4/Level4146";
import { combined } from "../kit/combined";
import { faced } from "../kit/faced";
import { breathe, cheer, greet, posing, pulledDown, shake, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { overHead } from "../kit/overHead";
import { bedroom, corridor } from "../kit/places";
import { at, box, dark, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { bed, door, table } from "../kit/things";
import { clothesPile } from "../kit/things/clothesPile";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { motto } from "../scene/motto";
import { moving, person, uneasy } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4146, () => {
	const trousers = (name: string, color: string) =>
		picture(
			name,
			100,
			100,
			() => shape("M22 6H78L86 94H58L50 40L42 94H14z", color) + line("M24 16H76", dark(color, 0.3), 6),
		);
	const spotted = picture(
		"spotted shorts",
		100,
		100,
		() =>
			shape("M14 22H86L94 80H56L50 50L44 80H6z", "#ff9db8") +
			[
				[30, 40],
				[66, 36],
				[78, 62],
				[24, 66],
			]
				.map(([x, y]) => hang(icon("red-heart", 18), x, y))
				.join(""),
	);
	/** It hangs on the door at which she arrives on time. */
	const paper = picture(
		{ name: "notice", tells: true },
		220,
		150,
		() => box(0, 0, 220, 150, "#fffaf0", 8) + disc(110, 14, 9, "#f0464d"),
	);
	const letter = icon("page-facing-up", 110);
	const packed = picture(
		"letter and umbrella",
		150,
		150,
		() => at(100, 92, hang(icon("closed-umbrella", 120), 0, 0), 1, -90) + hang(letter, 66, 82),
	);
	const heap = combined(
		picture("room for a heap", 300, 330, () => ""),
		[clothesPile(270, 250, "#ff7aa5", "#7fc46f", "#5b8fd9", "#f2c063", "#b58ae0"), 0, -26],
		[icon("womans-hat", 130), 14, 112],
	);
	/** What no longer fits in hangs out, folded over the rim. */
	const overRim = picture(
		"clothes over the rim",
		270,
		150,
		() =>
			shape("M28 18Q30 4 48 4T70 18L76 116Q54 124 32 116z", "#e8424a") +
			line("M31 44Q52 50 72 44M32 70Q54 76 74 70M33 94Q54 100 75 94", "#ffd0c0", 8) +
			line("M38 118V134M50 120V138M62 120V136M72 117V132", "#e8424a", 6) +
			shape("M146 20Q148 2 188 2T236 20L246 124Q228 132 208 126L192 52L176 138Q156 142 136 134z", "#4f86d8") +
			line("M192 50V14M138 124Q156 132 176 128M210 116Q228 122 245 114", "#a9cbf5", 5) +
			line("M152 22Q160 60 150 110M230 22Q224 60 232 104", "#3a6bb8", 5),
	);
	/** It holds a tenth of it. */
	const basket = picture(
		"laundry basket",
		270,
		120,
		() =>
			shape("M10 12H260L236 114Q135 122 34 114z", "#c98f55") +
			line("M22 46H248M28 80H242M62 18L74 112M112 18L116 116M160 18L156 116M208 18L196 112", "#a56f3c", 6) +
			box(0, 2, 270, 24, "#e6b679", 12),
	);
	const heapShade = picture("shade of the heap", 330, 50, () =>
		faint(0.34, oval(165, 25, 164, 24, "#2a1420")),
	);
	/** They hang down to her belt. */
	const longCurls = pulledDown(
		picture("long curls", 250, 230, () =>
			[
				[38, "#6b4233", "#4d2b22"],
				[212, "#54302a", "#3a1c1c"],
			]
				.map(([x, hair, shade]) =>
					times(9, (i) => {
						const [curl, y, r] = [Number(x) + (i % 2 ? 12 : -10), 26 + i * 21, 27 - i * 1.2];
						return (
							disc(curl, y, r, `${hair}`) +
							line(`M${curl - r * 0.6} ${y + 4}q${r * 0.6} ${-r} ${r * 1.2} 0`, `${shade}`, 5)
						);
					}),
				)
				.join(""),
		),
		212,
	);
	/** It is cut, whichever tool does it. */
	const shortHair = { head: "woman", hair: "#5e3829", hat: undefined } as const;
	/** She keeps her glasses on. */
	const bow = picture(
		"bow and glasses",
		200,
		260,
		() => hang(icon("glasses", 130), 100, 195) + at(150, 112, hang(icon("ribbon", 84), 0, 0), 1, 14),
	);
	const bath = { clothes: "towel", top: "mint" } as const;
	const suit = { clothes: "suit", top: "navy", trim: "white" } as const;
	const THINGS: DoorPairs = [
		["alarm-clock", "sleeping-face"],
		[trousers("trousers", "#2f3f5f"), spotted],
		[laidOut(suit), laidOut(bath)],
		["flat-shoe", "thong-sandal"],
		["scissors", "carpentry-saw"],
		["toothbrush", "garlic"],
		["bus", "snail"],
		["page-facing-up", "joystick"],
		["umbrella", "water-pistol"],
		["handshake", "boxing-glove"],
		["glasses", "diving-mask"],
		["ribbon", "jack-o-lantern"],
	];

	return {
		row: {
			configId: 4146,
			levelName: "明天面试",
			title: "睡过头了！面试穿什么？\n挑得体的那边",
			time: 180,
			tipType: "F",
			lists: ["变身改造"],
			isAi: 1,
		},
		...doorStage(Level4146, {
			place: bedroom({ only: ["window", "curtain"], time: "day" }),
			hero: uneasy(
				person(
					"nv",
					// She has slept on her hair.
					"woman-curly-hair",
					{ clothes: "tshirt", top: "yellow", bottom: "sky", shoes: "pink", hat: longCurls },
					{
						idle: posing(
							{ handL: [74, 178], handR: [128, 128], lean: -5, head: 6, legL: -14, legR: 10 },
							{ face: "alarmed", watches: "down left" },
						),
						hopes: breathe({ face: "worried" }),
						stands: breathe({ face: "content" }),
						shines: greet(),
						idle2: cheer(),
						idle3: shock(),
					},
					{
						right1: { clothes: "tshirt", top: "yellow", bottom: "navy", shoes: "pink" },
						wrong1: { clothes: "tshirt", top: "yellow", bottom: "pink", shoes: "pink" },
						right2: { ...suit, bottom: "navy", shoes: "pink" },
						wrong2: { ...bath, bottom: "navy", shoes: "pink" },
						right3: { ...suit, bottom: "navy", shoes: "#0074ba" },
						wrong3: { ...suit, bottom: "navy", shoes: "blue" },
						right4: shortHair,
						wrong4: { ...shortHair, hat: icon("carpentry-saw", 150) },
						right7: { holds: letter },
						right8: { holds: packed },
						right10: { hat: pulledDown(icon("glasses", 130), 95) },
						right11: { hat: pulledDown(bow, 30) },
						wrong11: { hat: overHead(icon("jack-o-lantern", 200)) },
					},
				),
			).scaled(1.28),
			way: "#d9a08c",
			indoors: true,
			seconds: 5,
			things: [
				// Beside the button that slows the doors.
				motto("七分靠打扮", "wood", 110),
				thing("", bed({ width: 620, height: 270, blanket: "#7fb0e0" })).at(0, -70),
				thing("", clothesPile(330, 180, "#a9cdf0", "#8fb8e6", "#c3dcf5")).at(60, -70),
				// It has rung for an hour, and nothing that she has put on so far was right.
				thing("", table({ width: 210, height: 130 })).at(-278, -330),
				moving("", faced(icon("alarm-clock", 244), "angry", 0, -5, 9), { idle: shake({ length: 0.4 }) })
					.at(-258, -290)
					// So it is eight.
					.mirrored(),
				thing("", heapShade).at(238, -482),
				thing("", heap).at(242, -312),
				thing("", basket).at(242, -440),
				thing("", overRim).at(240, -408),
				thing("office", corridor({ only: [], plain: true, wall: "#cfdcec" }))
					.holding(thing("", door({ width: 300, height: 560, color: "#5d7fa8" })).at(0, 150))
					.hidden(),
				thing("notice", paper)
					.at(0, 190)
					.holding(words("面试改到明天", 44, [190, 110], 0x4a2c18))
					.hidden(),
			],
			bubbles: { nv: [-24, 90] },
			pairs: THINGS,
			speaker: "nv",
			voices: { nv: "woman" },
			lines: [
				["nv", "现在七点五十九！八点面试，快帮我挑！"],
				["nv", "考官问：您是来面试，还是来串门？"],
				["nv", "八点整！一秒都没迟到！"],
				["nv", "什么？面试……是明天？！"],
				["nv", "考官说：您来晚了，我们都下班了。"],
				["nv", "考官捂着鼻子：您……很有味道。"],
				["nv", "考官举起双手：工资好商量！"],
			],
		}),
		card: { at: [0, 25], width: 900, after: 4.5 },
	};
});
