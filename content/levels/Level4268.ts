import { Level4268 } from "../../game/subLevelCode4/Level4268";
import {
	adore,
	breathe,
	cheer,
	drink,
	eat,
	greet,
	laugh,
	shake,
	shiver,
	shock,
	still,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { effect } from "../kit/sounds";
import { windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4268, () => ({
	row: {
		configId: 4268,
		levelName: "新室友不对劲",
		title: "她白天不出门！拿八样东西试试她",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4268, {
		place: livingRoom({ time: "night", only: [] }),
		things: (acts) => [
			moving("chuang_hu", windowFrame({ width: 210, height: 230, time: "night" }), {
				idle2: still({ shows: windowFrame({ width: 210, height: 230 }) }),
			}).at(-40, 270),
			thing("", icon("spider-web", 110)).at(300, 430),
			thing("gou_zi", icon("hook", 84)).at(215, 305),
			thing("gua_jing", icon("mirror", 170)).at(215, 270).hidden(),
			person("nan", "man-curly-hair", { top: "orange" }, { idle: shiver(), idle4268_12: shock() })
				.at(-210, -250)
				.scaled(0.98),
			person(
				"nv",
				"woman",
				{ clothes: "gown", top: "black", trim: "red", skin: "grey" },
				{ ...acts("nv"), idle: breathe({ face: "sly" }), idle4268_12: laugh() },
			)
				.at(165, -250)
				.scaled(1.08),
		],
		tray: { columns: 5 },
		speaker: "nan",
		items: {
			zhanglang: {
				look: "garlic",
				plays: eat,
				hint: "传说她们最怕这个味道",
				says: [
					["nan", "大蒜！怕了吧？"],
					["nv", "谢谢，吃饺子正缺它。"],
				],
			},
			tuoba: {
				look: "broom",
				plays: think(),
				hint: "看看她会不会骑",
				says: [
					["nan", "扫帚！你骑一个？"],
					["nv", "那是女巫。这个月轮到你拖地。"],
				],
			},
			laoshu: {
				look: "bat",
				plays: adore(),
				hint: "请她的亲戚来认一认",
				says: [
					["nan", "蝙蝠！认识它吗？"],
					["nv", "表弟！……我是说，好可爱。"],
				],
			},
			shouzhuo: {
				look: "ring",
				plays: greet,
				hint: "听说银的会冒烟",
				says: [
					["nan", "银戒指！烫不烫？"],
					["nv", "求婚？……我才三百岁。"],
				],
			},
			chuang: {
				by: "tap",
				onto: "chuang_hu",
				plays: shock({ face: "cross" }),
				hint: "让太阳照进来，点点窗户",
				says: [
					["nan", "太阳出来了！"],
					["nv", "关上！……我没擦防晒霜！"],
				],
			},
			youhua: {
				look: "framed-picture",
				plays: shock({ face: "shy" }),
				hint: "一张老画像，跟谁很像？",
				says: [
					["nan", "1720年的画，怎么是你？"],
					["nv", "修图软件，复古滤镜。"],
				],
			},
			deng: {
				look: "tomato",
				plays: drink,
				hint: "看看她喝什么",
				says: [
					["nan", "你杯子里红红的是什么？"],
					["nv", "番茄汁！……你那杯呢？"],
				],
			},
			"jingzi>gou_zi": {
				look: "mirror",
				plays: shake(),
				hint: "镜子别递给她，挂到墙上的钩子上",
				says: [
					["nan", "镜子里……没有你！"],
					["nv", "这面镜子会挑人，它也照不出你！"],
				],
			},
			"jingzi>nv": {
				plays: cheer(),
				says: [
					["nv", "拿开！……哎呀，碎了。"],
					["nan", "我手指破了……你眼睛怎么亮了？"],
				],
			},
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "新室友三天没出门，棺材……行李特别大。"],
			2: ["nv", "你好。晚上一起出去飞……走走？"],
			20: ["nv", "就一口！一口！"],
			21: ["nv", "好吧，我是吸血鬼。可你……怎么也没影子？"],
			22: ["nan", "咦？！我……我什么时候死的？！"],
			23: effect("thunder", "4268_night"),
			24: effect("heartbeat", "4268_truth"),
			25: effect("gasp", "4268_bite"),
		},
	}),
}));
