import { Level4262 } from "../../game/subLevelCode4/Level4262";
import {
	adore,
	cheer,
	dance,
	eat,
	type HeadName,
	hug,
	type Look,
	rage,
	shiver,
	shock,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, markup, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, thermometer } from "../scene/people";
import { thing } from "../scene/thing";

const PEOPLE: readonly (readonly [head: HeadName, look: Look])[] = [
	["man-beard", { top: "red" }],
	["woman-curly-hair", { top: "yellow" }],
	["old-man", { clothes: "tunic", top: "brown" }],
	["woman", { clothes: "tunic", top: "pink" }],
	["boy", { top: "sky", build: "small" }],
	["woman-blonde-hair", { top: "purple" }],
	["man-bald", { top: "green" }],
];
const wall = { width: 180, height: 400, color: "#8a5a35" };

export default level(Level4262, () => ({
	row: {
		configId: 4262,
		levelName: "雪山小木屋",
		title: "七个人冻得直抖！给每人一样想要的",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4262, {
		place: room({ wall: "#a8733f", floor: "#7a5230", only: [] }),
		things: (acts) => [
			thing("", windowFrame({ width: 210, height: 210, time: "night" })).at(-120, 390),
			thing("shou_bing", icon("video-game", 100)).at(-120, 328),
			thermometer("wenduji", 8).at(325, 200),
			moving(
				"men",
				picture(
					"draughty door",
					180,
					400,
					() => markup(door(wall)) + at(84, 46, markup(icon("wind-face", 84))),
				),
				{ ...acts("men"), idle2: still({ shows: door(wall) }) },
			).at(190, -130),
			PEOPLE.map(([head, look], i) =>
				person(`nv${i + 1}`, head, look, { idle: shiver(), idle2: acts(`nv${i + 1}`).idle2 })
					.at(-306 + i * 102, i % 2 ? -125 : -250)
					.scaled(look.build ? 0.92 : 0.72),
			),
		],
		tray: { columns: 5 },
		speaker: "nv1",
		items: {
			zhuantou: {
				look: "roasted-sweet-potato",
				plays: eat,
				hint: "大胡子想抱个热乎的",
				says: [["nv1", "烤红薯！先抱着，再吃掉。"]],
			},
			tuoba: {
				look: "broom",
				plays: dance,
				hint: "卷头发的想动一动",
				says: [["nv2", "跳扫帚舞！一二三四，出汗了！"]],
			},
			gua: {
				look: "hot-pepper",
				plays: rage(),
				hint: "爷爷爱吃辣",
				says: [["nv3", "辣——！我感觉回到了二十岁！"]],
			},
			yao: {
				look: "cat",
				plays: hug(),
				hint: "姑娘想要个毛茸茸的暖炉",
				says: [["nv4", "猫咪暖手！它用我暖脚。"]],
			},
			shui: {
				look: "video-game",
				plays: cheer,
				hint: "窗台上的游戏机没电了，装上电池给小朋友",
				says: [["nv5", "手指都冒烟啦！"]],
			},
			zi: {
				look: "mobile-phone",
				plays: shock,
				hint: "有人看一眼账单，就冒汗",
				says: [["nv6", "信用卡账单……好热，好热！"]],
			},
			zhuozi: {
				look: "womans-hat",
				plays: adore(),
				hint: "最凉的，是光光的头顶",
				says: [["nv7", "帽子！原来冷风是从上面进的！"]],
			},
			dian_chi: { look: "battery", onto: "shou_bing" },
			shu: {
				look: "books",
				onto: "men",
				hint: "门缝在漏风，谁最厚谁去堵",
				says: [["nv1", "《如何取暖》正好塞门缝！"]],
			},
		},
		voices: { nv1: "man", nv2: "woman", nv3: "oldMan", nv4: "girl", nv5: "boy", nv6: "woman", nv7: "man" },
		lines: {
			1: ["nv1", "暖气？这里只有“冷气”……"],
			9: ["nv5", "咦，墙上有个壁炉的开关……"],
			10: effect("wind", "4262_storm"),
		},
	}),
}));
