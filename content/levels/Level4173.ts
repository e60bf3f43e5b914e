import { Level4173 } from "../../game/subLevelCode4/Level4173";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	beHit,
	breathe,
	bust,
	change,
	comeIn,
	FOLDED_ARMS,
	handsOn,
	hop,
	type Motions,
	posing,
	shock,
	still,
	talk,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, hang, line, picture, stand, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, cupboard, drape, painting, shelf, table } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { meter, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/** The figurines, and what they are good for: how large it is, and where they carry it. */
type Use = readonly [what: IconName, size: number, ...places: readonly (readonly [x: number, y: number])[]];

export default level(Level4173, () => {
	const FIGURES: readonly (readonly [IconName, Use])[] = [
		["t-rex", ["roll-of-paper", 84, [44, 122]]],
		["octopus", ["socks", 70, [44, 152], [188, 152]]],
		["moai", ["glasses", 92, [78, 84]]],
		["elephant", ["potted-plant", 84, [34, 152]]],
		["hedgehog", ["sewing-needle", 100, [166, 62]]],
		["dragon", ["candle", 84, [34, 136]]],
	];
	const shown = (figure: IconName, use?: Use) =>
		picture(`${figure} ${use}`, 230, 230, () => {
			const [what, size, ...places] = use ?? [];
			return (
				box(30, 184, 170, 46, "#8a5a35", 8) +
				hang(icon(figure, 180), 115, 108) +
				places.map(([x, y]) => (what ? hang(icon(what, size), x, y) : "")).join("")
			);
		});
	/** The dinosaur has company. */
	const party = picture(
		"party",
		230,
		230,
		() =>
			box(0, 196, 230, 34, "#8a5a35", 8) +
			hang(icon("t-rex", 150), 120, 132) +
			[34, 196].map((x) => hang(icon("japanese-dolls", 80), x, 160)).join(""),
	);
	const motions: Motions = Object.fromEntries(
		FIGURES.flatMap(([figure, use], i) => [
			[`shows ${i + 1}`, hop({ shows: shown(figure) })],
			[`turns ${i + 1}`, change({ shows: shown(figure, use) })],
			[`used ${i + 1}`, still({ shows: shown(figure, use) })],
		]),
	);
	const proven = (i: number) =>
		picture(
			`photo of ${FIGURES[i][0]}`,
			230,
			230,
			() =>
				box(0, 0, 230, 230, "#ffffff", 8) +
				box(14, 14, 202, 176, "#ffe3b0", 4) +
				hang(shown(...FIGURES[i]), 115, 104, 0.76),
		);
	/** It is waiting for all of them. */
	const bin = picture(
		"box for the rubbish",
		230,
		230,
		() =>
			stand(crate({ width: 220, height: 170, open: true }), 115, 230) +
			line("M84 134L146 196M146 134L84 196", "#b8433a", 15),
	);
	const lovers = picture(
		"first date",
		130,
		130,
		() =>
			box(0, 0, 130, 130, "#ffffff", 6) +
			box(10, 10, 110, 90, "#ffd9e6") +
			hang(bust("man", 52, { top: "green" }), 41, 67.5) +
			hang(bust("woman", 52, { top: "pink" }), 89, 67.5) +
			hang(icon("t-rex", 34), 64, 112),
	);

	/** They both pull at the dinosaur: she by its tail, he by its arm and chin. */
	const tugs = (more = {}) =>
		handsOn(
			posing(
				{ lean: -11, head: -4, crouch: 16, legL: -26, legR: 16 },
				{ face: "straining", watches: "left", ...more },
			),
			{ left: [66, 6], right: [112, 52] },
		);
	const clings = handsOn(
		posing({ lean: 8, head: 4, crouch: 22, legL: -16, legR: 26 }, { face: "desperate", watches: "right" }),
		{ left: [-92, -14], right: [-62, 20] },
	);

	return {
		row: {
			configId: 4173,
			levelName: "手办保卫战",
			title: "老婆要扔手办！\n证明每一个都有用",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4173, {
			place: livingRoom({ only: [], freeCorners: true }),
			things: (acts) => [
				motto("玩物丧志", "old"),
				meter("lv", 8, "crown").at(50, 468),
				words("家庭地位", 36, [170, 50], 0x7a4a21).at(-265, 510),
				thing("", shelf({ width: 640, height: 130, rows: 1, goods: "none" })).at(0, 362),
				group(
					"waiting",
					FIGURES.map(([figure], i) =>
						i
							? thing(`${i + 1}`, icon(figure, 104)).at(-255 + i * 102, 371)
							: thing("1", icon(figure, 280)).at(-8, 38).scaled(1.1, 1),
					),
				),
				group(
					"shelf",
					FIGURES.map((_, i) => slotAt(-255 + i * 102, 371, 104)),
				),
				moving(
					"dolls",
					picture(
						"her own",
						216,
						350,
						() =>
							box(0, 0, 216, 350, "#c98752", 10) +
							// Thirty-six of them, two and two.
							times(6, (y) => times(3, (x) => hang(icon("japanese-dolls", 62), 42 + x * 66, 36 + y * 56))),
					),
					{},
				).at(265, -130),
				// The feet of one can be seen below it.
				thing("feet", icon("japanese-dolls", 74)).at(344, -118),
				thing("cloth", drape({ width: 232, height: 306, color: "#9a6be0", rod: "#9c6d45" })).at(258, 18),
				thing("table", table({ width: 270, height: 130 })).at(-15, -262),
				moving("shouban", bin, { ...motions, plays: hop({ shows: party }) }).at(-15, -210),
				area("target", -15, -97, 230, 230),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "tshirt", top: "green", wears: icon("t-rex", 76), face: "scared" },
						{
							idle: clings,
							pleads: posing(
								{ handL: [60, 214], handR: [64, 206], lean: 5, head: -5, legL: -22, legR: 10 },
								{ watches: "right" },
							),
							proud: posing(
								{ handL: [92, 262], handR: [16, 108], lean: 7, head: 6 },
								{ face: "laughing", watches: "right" },
							),
							shocked: shock(),
							loves: adore(),
						},
					)
						.at(-204, -335)
						.scaled(0.98),
					1.08,
				),
				nearer(
					person(
						"nz",
						"woman",
						{ clothes: "apron", top: "rosy", trim: "purple", face: "cross" },
						{
							...acts("nz"),
							remembers: adore({ thing: byHandle(lovers, 0, -0.42) }),
							stung: beHit({ face: "shocked" }),
							comes: comeIn({ length: 1.1, face: "cross" }),
							idle: tugs(),
							threatens: tugs({ talks: true }),
							listens: posing({ ...FOLDED_ARMS, lean: -3, head: 5 }, { looks: "left" }),
							speaks: talk({ face: "cross" }),
							"says softly": talk({ face: "shy" }),
							idle2: breathe({ face: "shy" }),
						},
					)
						.at(216, -345)
						.scaled(1.08)
						.hidden(),
					1.08,
				),
				// As one says of somebody who is proved wrong.
				thing("slap", icon("raised-hand", 150))
					.at(140, -20)
					.turned(24)
					.above(1)
					.holding(words("打脸", 40, [130, 50], 0xc22a2a).at(4, -26))
					.hidden(),
				// The plant in there wants out.
				thing("leaves", icon("herb", 62)).at(56, -268).turned(-50),
				twoLooks(
					"cabinet",
					cupboard({ width: 130, height: 92 }),
					cupboard({ width: 130, height: 92, open: true }),
				).at(-15, -279),
				veil("flash", "#ffffff").hidden(),
				thing("memory", lovers).at(-38, 226).inSight().hidden(),
				thing("frame", painting({ motif: "heart", width: 130, height: 130 })).at(-12, 226),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				paper: {
					look: "roll-of-paper",
					worn: proven(0),
					hint: "卷纸给桌上的恐龙，抱好",
					says: [["nan", "霸王龙纸巾架！手短，抱得稳！"]],
				},
				socks: {
					look: "socks",
					worn: proven(1),
					hint: "袜子给桌上的章鱼，挂满",
					says: [["nan", "章鱼晾袜架！一次晾八只！"]],
				},
				glasses: {
					look: "glasses",
					worn: proven(2),
					hint: "眼镜给桌上的石像，鼻子够高",
					says: [["nan", "石像眼镜架！鼻梁比我高！"]],
				},
				plant: {
					look: icon("potted-plant", 96),
					at: [-15, -279],
					worn: proven(3),
					hint: "点开桌下的柜子，盆栽给桌上的大象",
					says: [["nan", "大象浇花壶！鼻子还能转弯！"]],
				},
				needle: {
					look: "sewing-needle",
					worn: proven(4),
					hint: "针给桌上的刺猬，不差一根",
					says: [["nan", "刺猬针线包！针再也丢不了！"]],
				},
				candle: {
					look: "candle",
					worn: proven(5),
					hint: "蜡烛给桌上的绿龙，点上",
					says: [["nan", "蜡烛怕风？喷火龙随时续火！"]],
				},
				photo: {
					look: lovers,
					at: [-12, 226],
					hint: "红心画往上推，后面的照片给妻子",
					says: [["nz", "你送了我霸王龙。从那以后，我也……没什么！"]],
				},
				cloth: {
					by: "up",
					hint: "把妻子身后的紫布往上掀",
					says: [["nz", "别掀！！……好吧，我也藏了。"]],
				},
				nz: { by: "up" },
				receipt: { look: "receipt" },
				cabinet: { by: "tap", onto: ["cabinet", "leaves"] },
				shouban: { by: "tap" },
				frame: { by: "up" },
			},
			voices: { nan: "man", nz: "woman" },
			lines: {
				35: ["nz", "这是……我们第一次约会？"],
				1: ["nz", "这些塑料小人，\n今天全扔！"],
				2: ["nan", "那是手办！手办！"],
				3: ["nz", "有什么用？一个一个说！"],
				4: ["nan", "有用！都有大用！"],
				6: ["nz", "这只恐龙，有什么用？"],
				27: ["nan", "一、二、三……三十六个娃娃？！"],
				28: ["nz", "它们也有用！\n陪你的龙玩。"],
				29: ["nan", "霸王龙拿不住这个，它手短！"],
				30: ["nan", "章鱼说，八只手，抢不过来！"],
				31: ["nan", "石像就鼻子高，用不上这个。"],
				32: ["nan", "大象鼻子里有水！谁渴了？"],
				33: ["nan", "刺猬一抱，这个就破了！"],
				34: ["nan", "喷火龙会把这个烧没的！"],
				36: ["nz", "先别套近乎，说手办！"],
				37: ["nan", "都有用吧？！\n……她怎么还不笑？"],
				38: ["nan", "这幅画，怎么老是歪的？"],
				60: ["nz", "别碰那块布！后面……什么也没有！"],
				58: ["nan", "咦？你身后怎么鼓鼓的？"],
				8: ["nz", "……厕所正好缺一个。"],
				11: ["nz", "你的袜子，从来凑不成对。"],
				14: ["nz", "比你高的可不止鼻梁。"],
				17: ["nz", "我的花……总算喝上水了？"],
				20: ["nz", "你倒是会缝啊。"],
				23: ["nz", "……有一点点。就一点点。"],
				59: effect("slap", "4173_slap"),
				61: effect("camera", "4173_photo"),
				39: effect("magic", "4173_useful"),
				42: ["nz", "这只章鱼呢？"],
				43: ["nz", "这块石头呢？"],
				44: ["nz", "大象！占地方！"],
				45: ["nz", "刺猬，还扎手！"],
				46: ["nz", "最后这条龙！"],
				56: ["nan", "它站好了别动！把用得上的拿来给它！"],
				57: ["nan", "一个一个来！先帮桌上那只！"],
				51: ["nan", "给我没用，给桌上的手办！"],
				52: ["nz", "给我干吗？说手办！"],
				54: ["nan", "我早就感动了，给她看！"],
				53: ["nan", "嘘！这张收据，千万别让她看见！"],
			},
		}),
	};
});
