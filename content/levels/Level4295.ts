/*
 * Sets out a family photograph for which a grandmother and her granddaughter are dressed up with
 * things from a tray. Pieces to be worn are drawn first, then named as looks of the two figures,
 * while the item table gives targets, poses, hints and spoken lines. Keys tie the two halves
 * together: the item xie and the girl's look xie share one name, so renaming one means renaming
 * the other. The mother, the lanterns and the framed photograph are placed from the start but
 * hidden.
 */
import { Level4295 } from "../../game/subLevelCode4/Level4295";
import {
	adore,
	cheer,
	dance,
	greet,
	laugh,
	nod,
	phone,
	portrait,
	posing,
	pulledDown,
	shake,
	shock,
	talk,
	walk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, drawing, hang, line, picture, times } from "../kit/shapes";
import { compact, handWarmer, lantern, stockings } from "../kit/things";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on, wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";

/**
 * The class goes in twice, here and to itemScene below, and both must name the same level. The
 * pictures are made inside the callback, so the figures and the tray of one run draw on the same
 * set.
 */
export default level(Level4295, () => {
	// One recipe serves two sizes: 130 for the string on the grandmother's chest and 92 for the
	// one in the tray. Every measure is a share of size, so the beads keep their spacing at either
	// size; the separate names tell the two drawings apart.
	const PEARLS = (size: number, name: string) =>
		drawing(name, size, size * 0.8, () =>
			// They come together again behind the neck.
			times(13, (i) => {
				// With i from 0 to 12 the angle runs from -45 to 225 degrees, three quarters of a
				// circle, which leaves the gap at the top. Another bead count needs another
				// divisor, or the ends move.
				const turn = Math.PI * (i / 8 - 0.25);
				// Minus the cosine starts the string at the left. For size 100 the first bead lies
				// at about (25, 12), the seventh at the bottom (50, 70) and the last at about (75,
				// 12). Neighbours are some 14 apart and 15 wide, so they just touch.
				return disc(
					size * (0.5 - 0.36 * Math.cos(turn)),
					size * (0.36 + 0.34 * Math.sin(turn)),
					size * 0.075,
					i % 2 ? "#ffc1d2" : "#f58fab",
				);
			}),
		);
	// The loose pair for the tray. Those she wears are drawn separately as EARS, smaller and much
	// farther apart, so a change of colour has to be made in both.
	const EARRINGS = picture("earrings", 100, 90, () =>
		[24, 76]
			.map(
				(x) =>
					line(`M${x} 6V40`, "#f0b429", 6) +
					disc(x, 58, 20, "#c9922c") +
					disc(x, 56, 17, "#ff5f7d") +
					disc(x - 6, 50, 5, "#ffd3dc"),
			)
			.join(""),
	);
	// The girl wears these through her hat slot, under the look erlian. The drops hang at 21 and
	// 189 in a width of 210, equally far from the middle at 105, so they stay even on both sides
	// of her face.
	const EARS = pulledDown(
		picture("earrings in her ears", 210, 60, () =>
			[21, 189].map((x) => line(`M${x} 0V24`, "#f0b429", 5) + disc(x, 38, 11, "#ff5f7d")).join(""),
		),
		143,
	);
	/** Half open, as she has come running. */
	const ZIP = picture(
		"open zip",
		70,
		120,
		() =>
			`<path d="M6 0L35 112L64 0z" fill="#fff3e2"/>` +
			line("M6 0L35 112L64 0", "#8b94a3", 8) +
			box(27, 100, 16, 20, "#f0b429", 5),
	);
	// The grandmother's look mojing, worn as a hat and pulled down from there over her eyes. The
	// item mojing is what the girl receives.
	const SHADES = pulledDown(icon("sunglasses", 150), 100);
	// This takes the same hat slot as SHADES, under the look lian. The hint for the powder
	// therefore has the sunglasses go to the girl first.
	const CHEEKS = pulledDown(
		picture("powder on her cheeks", 124, 40, () =>
			[20, 104].map((x) => `<g opacity=".55">${disc(x, 20, 19, "#ff6f8f")}</g>`).join(""),
		),
		138,
	);
	// Shared by the ground of the photograph and the grandmother's tunic, so the two change
	// together.
	const RED = "#d8342c";
	/** They have their best faces on; somebody is missing. */
	const PHOTO = picture(
		{ name: "family photograph", tells: true },
		420,
		330,
		() =>
			box(0, 0, 420, 330, "#c9922c", 14) +
			box(14, 14, 392, 302, "#fff6e0", 6) +
			box(32, 32, 356, 236, RED) +
			hang(luckySign(150, "#f0b429"), 210, 96) +
			hang(portrait("old-woman", 190, { face: "laughing" }), 128, 178) +
			hang(portrait("girl", 190, { face: "laughing" }), 292, 178) +
			line("M120 292H300", "#d9c7a4", 8),
	);

	// Items without an onto of their own fall back on the girl and the grandmother. The paper sign
	// and the lantern list the wall and the mother as well, and the sign lands turned by 180
	// degrees because it has to hang upside down. The numbers under lines are keys, so the order
	// in which they are written carries no meaning.
	return {
		row: {
			configId: 4295,
			levelName: "过年拍全家福",
			title: "大年三十拍全家福！\n帮奶奶和孙女打扮好",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4295, {
			place: livingRoom({ only: ["window"], time: "dusk", freeCorners: true }),
			isFixed: true,
			// Poses from acts are spread first, so the idle and poses written after them win over
			// any of the same name. The tap area lalian has to cover the zip: -222 + 176 × 1.02 is
			// about -42, its height here, so moving or scaling the girl means moving the area too.
			// Her first shoes and the grandmother's look pixie use the same brown, as one pair
			// passes between them.
			things: (acts) => [
				motto("阖家团圆", "red"),
				area("wall", 0, 330, 760, 900),
				group("deng", [
					thing("", lantern({ width: 110, height: 150 })).at(-300, 440),
					thing("", lantern({ width: 110, height: 150 })).at(300, 440),
				]).hidden(),
				person(
					"ma",
					"woman",
					{ clothes: "suit", top: "teal", holds: icon("camera", 110) },
					{
						idle: greet(),
						shoots: posing(
							{ handR: [40, 176], handL: [30, 60], lean: -2 },
							{ face: "happy", watches: "left" },
						),
						looks: shock({ thing: null }),
					},
				)
					.at(290, -150)
					.scaled(0.86)
					.hidden(),
				person(
					"nainai",
					"old-woman",
					{ clothes: "tunic", top: RED, pattern: "flowers", trim: "gold", shoes: "none", build: "fat" },
					{
						...acts("nainai"),
						idle: posing({ handL: [60, 40], handR: [70, 60] }, { face: "calm" }),
						poses: cheer(),
					},
					{
						mojing: { hat: SHADES },
						lian: { hat: CHEEKS },
						pixie: { shoes: "#6b3f26" },
						xifulian: { wears: PEARLS(130, "pearls on her chest") },
					},
				)
					.at(-200, -222)
					.scaled(1.02),
				wearing(
					person(
						"nv",
						"girl",
						{ clothes: "frock", top: "red", trim: "gold", shoes: "#6b3f26", young: true },
						{
							...acts("nv"),
							idle: posing({ handL: [50, 50], handR: [64, 178] }, { face: "worried", watches: "left" }),
							poses: laugh(),
						},
						{
							lalian: { trim: "yellow" },
							xie: { shoes: "#e0264a", heels: true },
							siwa: { stockings: "black" },
							erlian: { hat: EARS },
						},
					)
						.at(70, -222)
						.scaled(1.02),
					thing("zip", ZIP).at(0, 176),
				),
				on("nv", area("lalian", 70, -42, 110, 140)),
				area("ping_di", 70, -206, 150, 80),
				thing("zhao", PHOTO).at(-80, 463).scaled(0.76).hidden(),
			],
			tray: { columns: 5 },
			speaker: "nv",
			onto: ["nv", "nainai"],
			items: {
				fu: {
					look: luckySign(92),
					onto: ["wall", "nv", "nainai", "ma"],
					plays: wave({ face: "happy" }),
					lands: { at: [-60, 300], size: 170, turned: 180 },
					hint: "“福”字拖到墙上，倒着贴",
					says: "福倒了，福到了！",
				},
				mojing: {
					look: "sunglasses",
					onto: "nv",
					lands: { at: [0, 396], size: 130, on: "nv" },
					plays: laugh(),
					hint: "奶奶脸上的墨镜，拖给孙女",
					says: "奶奶，屋里戴墨镜？饺子都夹不到！",
				},
				lalian: {
					by: "tap",
					plays: cheer(),
					hint: "点一下孙女胸前的拉链，往上拉",
					says: "拉上了！差点把毛衣也吃进去。",
				},
				lian: {
					look: compact(),
					onto: "nainai",
					plays: adore(),
					hint: "先把奶奶的墨镜拖给孙女，再把粉盒给奶奶",
					says: [["nainai", "扑点粉，八十变十八！"]],
				},
				mama: {
					look: "mobile-phone",
					plays: phone,
					hint: "手机给孙女，叫妈妈回家",
					says: "妈！再不回来，饺子没了！",
				},
				xie: {
					look: "high-heeled-shoe",
					onto: "nv",
					plays: walk(),
					hint: "红高跟鞋给孙女，皮鞋归奶奶",
					says: "我穿高跟鞋，皮鞋给奶奶！",
				},
				ping_di: { by: "tap" },
				siwa: {
					look: stockings("black"),
					onto: "nv",
					plays: dance(),
					hint: "黑丝袜给孙女，腿不冷",
					says: "不冷！……里面能加条秋裤吗？",
				},
				wuzi: {
					look: "red-paper-lantern",
					onto: ["wall", "nv", "nainai", "ma"],
					plays: greet(),
					hint: "红灯笼拖到墙上，挂起来",
					says: "灯笼一挂，屋子都红了！",
				},
				tui: {
					look: handWarmer(),
					onto: "nainai",
					lands: { at: [-40, 92], size: 64, on: "nainai", part: "body" },
					plays: nod(),
					hint: "粉色暖宝宝给奶奶，贴腿上",
					says: [["nainai", "腿暖了！吃完饺子跳舞去！"]],
				},
				erlian: {
					look: EARRINGS,
					onto: "nv",
					plays: shake(),
					hint: "红耳环给孙女戴上",
					says: "耳环叮叮当，像过年的铃铛！",
				},
				xifulian: {
					look: PEARLS(92, "pearls"),
					onto: "nainai",
					hint: "珍珠项链给奶奶戴上",
					plays: talk(),
					says: [["nainai", "结婚那年戴过，现在……更紧了。"]],
				},
				shou: {
					look: "red-envelope",
					plays: laugh({ thing: null }),
					lands: { at: [88, 118], size: 78, on: "nv", part: "handR" },
					hint: "红包给孙女，别客气",
					says: "红包？不要不要……放这个手里。",
				},
			},
			voices: { nv: "girl", nainai: "oldWoman", ma: "woman" },
			lines: {
				13: ["ma", "我回来了！相机也带来了！"],
				14: ["ma", "看这里！一，二，三——茄子！"],
				16: ["nainai", "高跟鞋？我站不稳！孙女那双平底的，倒合我的脚。"],
				17: ["nainai", "丝袜？我穿秋裤！"],
				18: ["nainai", "我耳背，叮当响也听不见。"],
				19: ["nv", "我不冷！奶奶的腿才怕冷！"],
				20: ["nv", "这是奶奶结婚时戴的！"],
				22: ["ma", "我只管拍！你们打扮好！"],
				21: ["nv", "我的脸够红啦！再扑就成苹果了！"],
				23: ["nv", "我的皮鞋给奶奶？行！那我穿什么？"],
				15: ["ma", "全家福……怎么没有我？"],
			},
		}),
	};
});
