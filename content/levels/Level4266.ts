import { Level4266 } from "../../game/subLevelCode4/Level4266";
import { breathe, doll, inStance, type Look, pictureOf, posing, shiver, shock } from "../kit/figures";
import { grip } from "../kit/handle";
import { livingRoom } from "../kit/places";
import { at, box, disc, faint, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, carpet, table } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { cloak, frost, heatSign, wrapped } from "../scene/cold";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4266, () => {
	const WIND = picture({ name: "icy wind", flies: true }, 320, 190, () =>
		[
			[20, 0],
			[120, 14],
			[220, 4],
		]
			.map(
				([x, y]) =>
					line(`M${x + 20} ${y}q-34 44 0 88t-6 82`, "#c9ecff", 11) + disc(x + 46, y + 110, 7, "#ffffff"),
			)
			.join(""),
	);
	/** It is still one piece with its roll. */
	const roll = (isCut: boolean) =>
		picture(
			isCut ? "roll of cling film, cut" : "roll of cling film",
			170,
			130,
			() =>
				(isCut
					? ""
					: faint(0.75, shape("M26 44H146L160 126H12z", "#d6f0ff")) +
						line("M30 60L22 118M140 60L150 118", "#ffffff", 5)) +
				// Without the film the roll lies on the table.
				at(
					0,
					isCut ? 72 : 0,
					box(6, 10, 158, 46, "#5fb6e8", 23) +
						box(6, 10, 158, 16, "#a8e2f7", 12) +
						disc(28, 33, 12, "#ffffff") +
						disc(28, 33, 6, "#b9794a"),
				),
		);
	const FILM = picture(
		"piece of cling film",
		110,
		110,
		() =>
			faint(0.85, shape("M10 16Q56 4 100 14L106 96Q56 108 6 94z", "#c6ebff")) +
			line("M24 26L42 84M60 20L76 74M88 30L94 60", "#ffffff", 6),
	);
	const WORN_FILM = picture(
		"cling film around somebody",
		250,
		330,
		() =>
			faint(0.42, shape("M60 14Q125 30 190 14Q240 120 232 316Q125 336 18 316Q10 120 60 14z", "#bfe8ff")) +
			line("M58 60Q130 90 204 50M34 150Q130 190 226 132M28 240Q130 280 232 222", "#ffffff", 6) +
			line("M80 40L58 130M200 190L206 290", "#ffffff", 8),
	);
	/** Out of its box, as it lies in every kitchen. */
	const FOIL = picture("tin foil in its box", 130, 126, () =>
		[
			shape("M16 52H114L124 110L108 102L94 114L78 104L62 116L46 104L30 114L6 106z", "#c3ccd8"),
			shape("M16 52L44 68L6 106zM60 52L84 78L62 116L46 104zM114 52L100 76L124 110L108 102z", "#f4f7fb"),
			shape("M44 68L60 52L54 92zM84 78L100 76L94 114z", "#98a4b5"),
			box(2, 2, 126, 54, "#e0566f", 6),
			box(2, 2, 126, 9, "#f58a9c", 5),
			written("锡", 40, 32, 42, "#ffffff"),
			written("纸", 90, 32, 42, "#ffffff"),
		].join(""),
	);
	/** Her T-shirt is still known by its star. */
	const WORN_SHIRT = picture(
		"T-shirt over all the rest",
		200,
		110,
		() =>
			markup(wrapped(200, 90, "#4cc23f")) +
			shape("M100 34L107 50L124 51L111 62L115 79L100 70L85 79L89 62L76 51L93 50z", "#ffffff"),
	);
	/** Somebody small has worn it until now. */
	const PULLOVER = picture(
		"pullover of a cat",
		120,
		90,
		() =>
			shape("M34 10H86L116 40L100 56L88 46V86H32V46L20 56L4 40z", "#e2574c") +
			line("M34 62H86M34 74H86", "#ffe27a", 6) +
			box(40, 4, 40, 13, "#ffe27a", 6),
	);
	const ON_HANGER = picture(
		"dress on its hanger",
		130,
		170,
		() =>
			line("M65 34V20Q84 20 80 6", "#8d97ab", 6) +
			line("M14 58L65 32L116 58", "#c99a5a", 10) +
			shape("M34 50H96L90 92L124 164H6L40 92z", "#9a8be0") +
			box(38, 86, 54, 10, "#f3cf6a", 4),
	);
	const FUR = picture("cat's wool", 110, 90, () =>
		[
			[34, 48, 30],
			[70, 40, 34],
			[56, 62, 26],
			[88, 62, 20],
			[22, 66, 18],
		]
			.map(([x, y, r]) => disc(x, y, r, "#f0a040") + disc(x - 6, y - 8, r * 0.55, "#ffc67a"))
			.join(""),
	);
	const PERCH = picture(
		"perch",
		110,
		820,
		() => line("M55 0V730M55 730L12 800M55 730L98 800", "#8b7a66", 4) + box(2, 796, 106, 12, "#b9794a", 6),
	);
	const REMOTE = picture(
		{ name: "remote control", held: grip() },
		50,
		120,
		() =>
			box(0, 0, 50, 120, "#eef1f5", 12) +
			box(8, 10, 34, 26, "#7cc4ff", 5) +
			times(6, (i) => disc(15 + (i % 2) * 20, 54 + Math.floor(i / 2) * 20, 6, i ? "#9aa5b5" : "#e2574c")),
	);
	const FRIEND: Look = { clothes: "sporty", top: "yellow", young: true };
	const friend = pictureOf(
		"friend with open arms",
		inStance(doll("woman-red-hair", FRIEND), { handL: [130, 190], handR: [130, 190], face: "happy" }),
		360,
		470,
	);
	const freezes = shiver({ face: "freezing" });

	return {
		row: {
			configId: 4266,
			levelName: "空调关不掉",
			title: "零下七十度，她冻坏了！\n把十样东西都裹到她身上",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4266, {
			place: livingRoom({ only: [], plain: true }),
			things: () => [
				thing("", airConditioner()).at(-190, 440),
				thing("", WIND).at(-190, 300),
				heatSign(-70).at(170, 460),
				thing("", table({ width: 190, height: 150 })).at(-284, -160),
				twoLooks("baoxianmo", roll(false), roll(true)).at(-284, -36),
				thing("", PERCH).at(-34, 734),
				frost(),
				// Nobody speaks across the friend's face.
				area("face", 226, 0, 150, 150).inSight(),
				person(
					"nv1",
					"woman",
					{ clothes: "frock", top: "pink", young: true },
					{
						idle: freezes,
						"4266_2": shiver({ length: 0.9, face: "content" }),
						idle2: breathe({ face: "happy" }),
						glares: posing({ handL: [60, 60], handR: [60, 60] }, { face: "angry", looks: "right" }),
					},
				)
					.at(-40, -300)
					.scaled(1.1),
				person("friend", "woman-red-hair", FRIEND, {
					idle: posing({ handL: [126, 150], handR: [60, 170], lean: 7 }, { face: "happy", watches: "left" }),
					finds: posing(
						{ handL: [40, 60], handR: [104, 170] },
						{ face: "startled", looks: "right", thing: REMOTE, talks: true },
					),
				})
					.at(186, -312)
					.hidden(),
				animal(
					"mao",
					"cat",
					{ size: 170 },
					{ idle: breathe({ face: "content" }), shorn: shock({ face: "cross" }) },
				).at(-286, -310),
			],
			tray: { columns: 5 },
			speaker: "nv1",
			onto: ["nv1", "friend"],
			items: {
				baoxiandai: {
					look: FILM,
					at: [-284, -120],
					lands: { at: [0, 146], size: 280, on: "nv1", look: WORN_FILM },
					hint: "剪刀给桌上的保鲜膜，再把剪下的拖给她",
					says: "保鲜膜！这下我能多放三天。",
				},
				yifu: {
					look: "t-shirt",
					lands: { at: [0, 206], size: 196, on: "nv1", look: WORN_SHIRT },
					hint: "绿T恤给她",
					says: "穿反了？不管了，先穿上！",
				},
				yijiayifu: {
					look: ON_HANGER,
					at: [316, 240],
					lands: { at: [0, 168], size: 196, on: "nv1" },
					hint: "右边墙上的紫裙子给她，别管衣架",
					says: "衣架都没拿下来？……正好挺胸！",
				},
				ditan: {
					look: carpet({ width: 340, height: 84, color: "#4fb69a" }),
					at: [-40, -330],
					lands: { at: [0, 66], size: 240, on: "nv1", look: wrapped(240, 96, "#4fb69a") },
					hint: "她脚下的绿地毯，拖到她身上",
					says: "地毯裹腿！全是猫毛，更暖和！",
				},
				dayi: {
					look: "coat",
					lands: { at: [0, 156], size: 300, on: "nv1", look: cloak("#e9a646", "#f6c98a") },
					hint: "黄大衣给她披上",
					says: "大衣！这件才像样！",
				},
				niao: {
					look: "parrot",
					at: [-34, 374],
					lands: { at: [10, 462], size: 110, on: "nv1", part: "head" },
					hint: "秋千上的鹦鹉，拖到她头上",
					says: "鹦鹉当帽子！它也在抖。",
				},
				nv2: {
					look: friend,
					at: [226, -120],
					hint: "把红头发的朋友拖给她，抱一抱",
					says: [["friend", "抱一个！……你怎么像根冰棍？"]],
				},
				maoyifu: {
					look: PULLOVER,
					at: [-292, -268],
					lands: { at: [0, 404], size: 120, on: "nv1", part: "head" },
					hint: "猫身上的红毛衣，拖给她",
					says: "猫的毛衣，戴头上正合适！",
				},
				maopi: {
					look: FUR,
					at: [-170, -330],
					lands: { at: [0, 248], size: 160, on: "nv1", look: wrapped(160, 62, "#f0a040", "#ffc67a") },
					hint: "先拿走猫的毛衣，剪刀给猫，再把剪下的毛给她",
					says: "猫毛围脖！别瞪我，会长回来的！",
				},
				xizhi: {
					look: FOIL,
					lands: { at: [-6, 112], size: 172, on: "nv1", look: wrapped(172, 90, "#b9c3d0", "#ffffff") },
					hint: "锡纸给她裹上",
					says: "锡纸一包，像只烤鸡！",
				},
				"jiandao>baoxianmo": { look: "scissors" },
				"jiandao>mao": {},
			},
			voices: { nv1: "woman", friend: "woman" },
			lines: {
				1: ["nv1", "空调关不掉！遥控器找不着了！"],
				3: ["nv1", "暖和了！谁还要遥控器！"],
				21: effect("cut", "4266_cut"),
				22: ["nv1", "它还穿着毛衣呢，剪不着毛！"],
				23: ["nv1", "别剪我！剪薄了更冷！"],
				24: ["friend", "遥控器？……咦，在我兜里。"],
				25: ["nv1", "……你站那儿别动。"],
			},
		}),
	};
});
