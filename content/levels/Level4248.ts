import { Level4248 } from "../../game/subLevelCode4/Level4248";
import { combined } from "../kit/combined";
import {
	adore,
	doll,
	drink,
	greet,
	halfOf,
	inStance,
	nod,
	phone,
	point,
	posing,
	shakeHead,
	shock,
	sit,
} from "../kit/figures";
import { fading, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, faint, hang, line, markup, picture, shape } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { board, cupboard, drape, windowFrame } from "../kit/things";
import { emperorHat } from "../kit/things/court";
import { sweeper } from "../kit/things/modernHome";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4248, () => {
	/** What he takes for palaces. */
	const city = combined(
		windowFrame({ width: 260, height: 220, view: "town", time: "dusk" }),
		[icon("office-building", 110), -58, -32],
		[icon("office-building", 110), 58, -32],
	);

	const swivelChair = picture(
		"swivel chair",
		92,
		92,
		() =>
			line("M46 56V74M20 84L46 72L72 84M46 72V86", "#4b4f5c", 7) +
			[20, 46, 72].map((x) => disc(x, 87, 5, "#2f3340")).join("") +
			box(22, 2, 48, 44, "#5087ff", 12) +
			box(14, 46, 64, 14, "#3f6fd8", 7),
	);

	/** Somebody on the television, as large as life: both hands are against the glass. */
	const lockedUp = (name: string, who: ReturnType<typeof doll>) =>
		shining(
			picture(name, 336, 334, () => {
				const captive = halfOf(
					`half ${name}`,
					inStance(who, { handL: [100, 204], handR: [104, 176], head: 5 }, -1),
				);
				return [
					box(60, 312, 60, 22, "#39405a", 5) + box(216, 312, 60, 22, "#39405a", 5),
					lit("#4b5270", (fill) => box(0, 0, 336, 322, fill, 20)),
					box(4, 4, 328, 6, "#8088a8", 3),
					fading(
						[
							[0, "#4a8fe0"],
							[1, "#bfeaff"],
						],
						(fill) => box(14, 14, 308, 290, fill, 10),
					),
					cutTo(14, 14, 308, 290, hang(captive, 154, 160, 1.06)),
					faint(0.2, shape("M196 14H262L150 304H84zM282 14H300L188 304H170z", "#ffffff")),
					disc(306, 313, 4, "#ff7a5a"),
				].join("");
			}),
			SCREEN,
		);
	const news = lockedUp(
		"newsreader",
		doll("woman-blonde-hair", { clothes: "suit", top: "purple", face: "fearful" }),
	);
	const inTheBox = lockedUp(
		"emperor on the television",
		doll("man-beard", { clothes: "tshirt", top: "green", hat: icon("billed-cap", 150), face: "angry" }),
	);

	/** Nose to nose with the box in which somebody is locked up. */
	const accuses = posing(
		{ lean: 0, head: -5, handL: [70, 42], handR: [146, 152] },
		{ face: "angry", watches: "right" },
	);
	/** It happens with every guest from a palace. */
	const soothes = posing(
		{ lean: 2, head: 0, handL: [36, 96], handR: [128, 120] },
		{ face: "worried", looks: "right" },
	);

	const skates = picture("two skates", 170, 90, () =>
		[0, 80].map((x) => at(x, 0, markup(icon("roller-skate", 90)))).join(""),
	);

	return {
		row: {
			configId: 4248,
			levelName: "皇上穿越了",
			title: "皇上来到现代！教他用用家里的东西",
			time: 120,
			tipType: "E",
		},
		card: { at: [30, 70], width: 720 },
		...itemScene(Level4248, {
			place: livingRoom({ only: [], seed: 1, time: "dusk" }),
			// Nobody hides his face, and he stands in his skates.
			isFixed: true,
			things: (acts) => [
				paperMotto("欢迎皇上"),
				thing("", city).at(-185, 435),
				thing("chuanglianLeft", drape({ width: 140, height: 240 })).at(-250, 435),
				thing("chuanglianRight", drape({ width: 140, height: 240 })).at(-120, 435),
				thing("", board({ width: 300 })).at(-185, 303),
				area("sill", -185, 345, 320, 120),
				area("floor", 0, -280, 750, 130),
				thing("", cupboard({ width: 330, height: 190, drawers: true })).at(215, -95),
				thing("in the box", news).at(204, 165).inSight(),
				thing("huang_shang", inTheBox).at(204, 165).hidden(),
				thing("long_yi", swivelChair).at(-20, -134).scaled(2.8).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "robe", top: "gold", hat: emperorHat },
					{
						...acts("nan"),
						idle: accuses,
						"4248_14": greet(),
						"4248_15": shock({ thing: null, side: "left" }),
					},
					{
						yifu: { clothes: "tshirt", top: "green", wears: icon("cat-face", 80) },
						maozi: { clothes: "tshirt", top: "green", hat: icon("billed-cap", 150) },
					},
				)
					.at(-72, -262)
					.scaled(1.1),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "overalls", top: "pink" },
					{ ...acts("nv"), idle: soothes, startled: shock() },
				)
					.at(-286, -262)
					.scaled(0.95),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				hua1: {
					look: "bouquet",
					onto: ["nan", "sill"],
					lands: { at: [-265, 357], size: 100 },
					plays: adore(),
					hint: "先献上鲜花，有两盆",
					says: "进贡的鲜花？……怎么是塑料的！",
				},
				hua2: {
					look: "potted-plant",
					onto: ["nan", "sill"],
					lands: { at: [-105, 357], size: 100 },
					plays: adore(),
				},
				yizi: {
					look: swivelChair,
					plays: sit({ face: "dazed", thing: null }),
					hint: "皇上要坐龙椅",
					says: "龙椅会转！朕晕了……再来一圈！",
				},
				chuanglianLeft: { by: "left", hint: "两边的帘子都拉开", says: "外面的宫殿，怎么都有三十层？" },
				chuanglianRight: { by: "right" },
				yifu: {
					look: combined(icon("t-shirt", 96), [icon("cat-face", 42), 0, -8]),
					plays: point(),
					hint: "龙袍不能进洗衣机，换一件",
					says: "胸口这只猫，是哪国的图腾？",
				},
				maozi: { look: "billed-cap", plays: nod(), hint: "皇冠也换了吧", says: "这顶皇冠，怎么只剩半边？" },
				cup: {
					look: "cup-with-straw",
					plays: drink,
					hint: "有根管子，能吹也能吸",
					says: "这支笛子吹不响……但是甜的！",
				},
				guozi: {
					look: "pot-of-food",
					plays: shock,
					hint: "该做饭了",
					says: "这锅咕嘟咕嘟，是在骂朕？！护驾！",
				},
				yifuNv: {
					look: "dress",
					plays: shakeHead(),
					hint: "那条裙子不是他的，还给谁？",
					says: [["nv", "我的裙子！怪不得找不着！"]],
				},
				phone: {
					look: "mobile-phone",
					plays: phone,
					hint: "现代人手里都有一块",
					says: "这块玉佩会说话，还管朕叫“主人”！",
				},
				beizi: {
					look: "hot-beverage",
					plays: drink,
					hint: "又黑又苦，提神",
					says: "苦的！有人下毒！……再来一杯。",
				},
				"in the box": { by: "tap" },
				sweeper: {
					look: sweeper(),
					onto: ["nan", "floor"],
					lands: { at: [95, -250], size: 118 },
					plays: nod(),
					hint: "会自己打扫的那位",
					says: "这位公公扫地真勤快，赏！",
				},
				xiezi: {
					look: "roller-skate",
					lands: { at: [-71, -236], size: 173, look: skates },
					plays: shock({ side: "left" }),
					hint: "带轮子的靴子",
					says: "这靴子自己会走！朕还没下旨呢！",
				},
			},
			bubbles: [bubble("huang_shang", 215, 20, { below: true })],
			voices: { nan: "man", nv: "girl", huang_shang: "man" },
			lines: {
				1: ["nan", "放肆！你们为何把人关在那个黑匣子里？"],
				2: ["nv", "那是电视……您先坐。"],
				15: ["nan", "好地方！朕不走了！你们几点上朝？"],
				16: ["nv", "早上九点，迟到扣钱，周末加班。"],
				17: ["nan", "龙袍配这个？成何体统！先换衣服。"],
				19: ["nv", "先把窗帘全拉开，看看天气再换！"],
				18: ["nan", "……回宫！停！怎么停——！"],
				21: ["nv", "我会用，您来学！"],
				22: ["nan", "这道蓝圣旨，怎么没有字？她看得懂？"],
				24: ["nan", "就这点？进贡得成双！"],
				25: ["nv", "咦，我的裙子呢？找一早上了。"],
				23: ["nan", "别碰黑匣子！里面那位正瞪着朕呢！"],
				20: ["huang_shang", "大胆！是谁把朕关进黑匣子的？！"],
			},
		}),
	};
});
