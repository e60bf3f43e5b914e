import { Level4222 } from "../../game/subLevelCode4/Level4222";
import {
	cheer,
	dance,
	fall,
	greet,
	hop,
	laugh,
	push,
	runOff,
	shiver,
	shock,
	sneak,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, curtain, longArm, windowFrame } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

/** An official's hat from long ago, with a paper charm that hangs over the face. */
const hat = (charm: string) =>
	picture(
		`old hat ${charm}`,
		170,
		210,
		() =>
			shape("M20 90Q85 -30 150 90z", "#33415c") +
			box(6, 78, 158, 24, "#2a2233", 10) +
			box(74, 0, 22, 18, "#f0464d", 8) +
			charm,
	);
const CHARM = box(66, 96, 38, 100, "#ffe28a", 3) + line("M85 108v74M74 124h22M74 146h22", "#d9433f", 5);
const sun = picture(
	"daybreak",
	230,
	260,
	() =>
		markup(windowFrame({ width: 230, height: 260, time: "dusk" })) +
		at(70, 60, markup(icon("sun-with-face", 90))),
);

export default level(Level4222, () => ({
	row: {
		configId: 4222,
		levelName: "它只会蹦",
		title: "僵尸蹦进屋了！帮她熬到天亮",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4222, {
		place: room({ time: "night" }),
		things: (acts) => [
			thing("tian_liang", sun).at(-20, 330).hidden(),
			thing("11chuanglian1", worn(curtain({ width: 230, height: 260 })))
				.at(-20, 330)
				.hidden(),
			thing("11chuanglian", curtain({ width: 230, height: 260, color: "#5b4b7a" })).at(-20, 330),
			thing("", bed({ width: 330, height: 220 })).at(240, -70),
			person(
				"jiangshi",
				"man-bald",
				{ clothes: "robe", top: "navy", trim: "gold", skin: "blue", hat: hat(CHARM) },
				{
					idle: hop(),
					"4222_7": fall({ length: 1.6 }),
					"4222_12": shock(),
					idle4222_11: runOff({ side: "left", length: 2 }),
					idle4222_12: hop({ speed: 1.6, face: "happy" }),
				},
				{ free: { hat: hat("") }, bare: { hat: undefined } },
			)
				.at(-220, -250)
				.scaled(1.05),
			thing("mao_zi", hat(CHARM)).at(-130, -152).hidden(),
			person("girl", "woman", { clothes: "tunic", top: "pink" }, { ...acts("girl"), idle: shiver() })
				.at(170, -250)
				.scaled(1.05),
			veil("4guandeng", "#10142e", 178).above(17).hidden(),
			grabber(longArm("#9ccdf2", "claws", "#2f3e57")),
		],
		tray: { columns: 6 },
		speaker: "girl",
		items: {
			yigui: {
				look: "door",
				plays: sneak(),
				hint: "它的胳膊一直伸着，太窄的地方……",
				says: "躲门后！它胳膊伸着，卡在门外了。",
			},
			mianao: {
				look: "coat",
				plays: greet({ look: { clothes: "tunic", top: "orange", build: "fat" } }),
				hint: "天冷出门，妈妈让你穿什么？",
				says: "裹成一个球！它的指甲够不着我。",
			},
			dianxianxiang: {
				look: "electric-plug",
				plays: sneak,
				hint: "它也怕黑，看不见就会撞",
				says: "关灯！……咚！是茶几，它撞上茶几了。",
			},
			wuguikei: {
				look: "turtle",
				plays: think(),
				hint: "请一位会缩头的老师",
				says: "缩头，不动……它跟乌龟聊起来了。",
			},
			wazi: {
				look: "socks",
				plays: cheer,
				hint: "它三百年没用过鼻子了",
				says: "三百年不喘气的，喘了！还咳嗽！",
			},
			shuihu: {
				look: "soap",
				plays: laugh(),
				hint: "它蹦着走，地上最好滑一点",
				says: "地上抹肥皂，它一蹦——咻！",
			},
			fangdajing: {
				look: "magnifying-glass-tilted-left",
				plays: dance,
				hint: "让自己看起来大一点",
				says: "看！我的眼睛比你的头还大！",
			},
			chuangtougui: {
				look: "brick",
				plays: push(),
				hint: "它两腿直直的，抬不高",
				says: "加一道门槛！它在外面练抬腿。",
			},
			beizi: {
				look: "bed",
				plays: shiver({ look: { clothes: "robe", top: "sky" } }),
				hint: "全世界小朋友都知道的安全地方",
				says: "钻被窝！被窝里，谁也不许抓人！",
			},
			chaunglian: {
				by: "tap",
				onto: "11chuanglian1",
				plays: cheer({ face: "happy" }),
				hint: "窗帘后面亮了，拉开它",
				says: "天亮啦！……喂！你的帽子！",
			},
			huopen: { look: "fire", plays: shock, says: "生个火……它也伸手来烤了！" },
			chuifengji: { look: "wind-face", plays: shock, says: "吹跑它……哎呀，吹掉了它的符！" },
		},
		voices: { girl: "woman", jiangshi: "ghost" },
		lines: {
			1: ["girl", "谁半夜在楼上跳绳？……不是楼上！"],
			12: effect("wind", "4222_wind"),
			13: effect("laugh", "4222_laugh"),
			14: effect("whoosh", "4222_arm"),
			17: ["jiangshi", "真舒服！来，陪我跳一夜！"],
		},
	}),
}));
