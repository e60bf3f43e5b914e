import { Level4169 } from "../../game/subLevelCode4/Level4169";
import {
	cheer,
	eat,
	greet,
	type HeadName,
	hug,
	type Look,
	laugh,
	shake,
	shiver,
	shock,
	still,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, markup, picture } from "../kit/shapes";
import { door, fridge, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, thermometer } from "../scene/people";
import { improves } from "../scene/spotScene";

const stoneStove = picture(
	"sauna stove",
	150,
	150,
	() =>
		box(10, 50, 130, 100, "#5b6b82", 12) +
		at(20, 0, markup(icon("rock", 70))) +
		at(70, 4, markup(icon("rock", 66))),
);
const steam = picture(
	"steam",
	150,
	190,
	() => at(0, 40, markup(stoneStove)) + at(20, 0, markup(icon("cloud", 110))),
);
const WOMEN: readonly (readonly [head: HeadName, top: Look["top"]])[] = [
	["woman", "white"],
	["woman-blonde-hair", "pink"],
	["woman-curly-hair", "sky"],
	["old-woman", "purple"],
	["woman-red-hair", "mint"],
	["girl", "yellow"],
	["woman-white-hair", "orange"],
];

export default level(Level4169, () => ({
	row: {
		configId: 4169,
		levelName: "桑拿房的门",
		title: "七个人被困在桑拿房！\n先降温，再开门",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4169, {
		place: room({ wall: "#c98f55", floor: "#a8703f", only: [] }),
		things: (acts) => [
			thermometer("weinduji", 11, { falls: true }).at(325, 40),
			moving("3kongtiao", fridge({ width: 170, height: 400 }), { ...acts("3kongtiao") }).at(-285, -130),
			improves(
				"chuang_1",
				windowFrame({ width: 180, height: 180, time: "dusk" }),
				windowFrame({ width: 180, height: 180, time: "night" }),
			).at(-50, 300),
			moving("men", door({ width: 180, height: 430, color: "#8a5a35" }), {
				idle2: still({ shows: door({ width: 180, height: 430, color: "#8a5a35", open: true }) }),
				idle3: shake({ length: 0.5 }),
			}).at(190, -130),
			moving("lu_zi", stoneStove, { idle3: shake({ shows: steam }) })
				.at(-95, -130)
				.scaled(1.9),
			WOMEN.map(([head, top], i) =>
				person(
					`nv${i + 1}`,
					head,
					{ clothes: "towel", top, build: head === "girl" ? "small" : "plain" },
					{ ...acts(`nv${i + 1}`), idle: sweat(), cheers: cheer() },
				)
					.at(-310 + i * 104, i % 2 ? -180 : -255)
					.scaled(head === "girl" ? 0.8 : 0.62),
			),
		],
		tray: { columns: 6 },
		speaker: "nv1",
		items: {
			shu: {
				look: "folding-hand-fan",
				plays: greet,
				hint: "有人想扇扇风",
				says: [["nv1", "扇风！……扇的是热风。再扇！"]],
			},
			kongtiao: {
				look: "electric-plug",
				hint: "冰箱没插电",
				says: [["nv1", "冰箱插上电了！谁先进去坐坐？"]],
			},
			shuaizhiji: {
				look: "watermelon",
				plays: eat,
				hint: "吃点又甜又凉的",
				says: [["nv2", "西瓜！……已经是热西瓜汤了。"]],
			},
			tuishantie: {
				look: "wind-face",
				plays: shiver(),
				hint: "请大风来吹一吹",
				says: [["nv3", "凉快！我的毛巾，别跑！"]],
			},
			bingxiang: {
				look: "ice",
				plays: hug(),
				hint: "抱一个冷冰冰的",
				says: [["nv7", "冰块！别抢，一人抱一分钟！"]],
			},
			jiandao: {
				look: "scissors",
				plays: cheer,
				hint: "头发太厚，像戴着棉帽",
				says: [["nv4", "剪短点！六十年没这么凉快了！"]],
			},
			dianyuanxian: {
				look: "ice-cream",
				plays: eat,
				hint: "雪糕，快化了！",
				says: [["nv5", "雪糕！一口……没了，是化了。"]],
			},
			dao: {
				look: "water-pistol",
				plays: laugh(),
				hint: "小朋友最会玩水",
				says: [["nv6", "滋——！阿姨们，排好队！"]],
			},
			shui: {
				look: "bucket",
				plays: shock,
				hint: "一桶水，从头浇下去",
				says: [["nv7", "哗——！谁让你真浇的！"]],
			},
			chuang_1: { by: "tap", hint: "凉快些了，打开窗户", says: [["nv1", "窗开了！外面……在下雪？！"]] },
			men: { by: "tap", hint: "窗户开了，再开门", says: [["nv1", "门凉了，不烫手了！一二三，开！"]] },
			pshui: { look: "droplet", onto: "lu_zi", says: [["nv4", "别往石头上浇水！……全是蒸汽！"]] },
		},
		voices: {
			nv1: "woman",
			nv2: "woman",
			nv3: "woman",
			nv4: "oldWoman",
			nv5: "woman",
			nv6: "girl",
			nv7: "woman",
		},
		lines: {
			15: ["nv1", "窗户太烫，摸不得！再凉快点！"],
			16: ["nv2", "门把手烫成红的了！哎哟！"],
			17: ["nv6", "外面好冷！……再进去蒸一会儿？"],
		},
	}),
}));
