import { Level4188 } from "../../game/subLevelCode4/Level4188";
import {
	ail,
	breathe,
	climb,
	cry,
	dance,
	type HeadName,
	hit,
	type Look,
	laugh,
	type Motion,
	phone,
	sleep,
	sulk,
	talk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { carriage } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

type Rider = readonly [name: string, head: HeadName, look: Look, does: Motion];
const RIDERS: readonly Rider[] = [
	["ren13", "man-beard", { top: "brown", holds: icon("cigarette", 80) }, breathe({ face: "sly" })],
	["ren3", "man-bald", { top: "white", shoes: "none" }, sleep()],
	["ren9", "old-man", { clothes: "tunic", top: "grey" }, ail()],
	[
		"ren12",
		"woman-blonde-hair",
		{ clothes: "suit", top: "red", holds: icon("mobile-phone", 60) },
		phone({ face: "laughing" }),
	],
	["ren5", "baby", { clothes: "overalls", top: "yellow", build: "small" }, cry()],
	["ren6", "woman", { clothes: "frock", top: "purple", hat: icon("top-hat", 190) }, wave()],
	["ren8", "woman-curly-hair", { clothes: "frock", top: "green", holds: icon("luggage", 110) }, sulk()],
	["ying_xiang", "old-woman", { clothes: "sporty", top: "pink", holds: icon("radio", 100) }, dance()],
	["ren4", "man-curly-hair", { top: "orange", wears: icon("garlic", 80) }, talk()],
	["ren2", "boy", { top: "sky", build: "small", holds: icon("hammer", 80) }, hit()],
	["ren14", "man-red-hair", { clothes: "sporty", top: "navy" }, climb()],
	[
		"ren11",
		"girl",
		{ clothes: "uniform", top: "teal", build: "small", holds: icon("pink-heart", 70) },
		laugh(),
	],
];

export default level(Level4188, () => ({
	row: {
		configId: 4188,
		levelName: "文明出行",
		title: "车上没一个老实的！\n给他们每人一样东西",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4188, {
		place: carriage({ only: ["windows", "handles"] }),
		things: () => [
			thing(
				"",
				picture(
					"raised seats",
					900,
					190,
					() => box(0, 0, 900, 190, "#7f93a3") + box(0, 0, 900, 26, "#a9bccb"),
				),
			).at(0, -52),
			RIDERS.map(([name, head, look, does], i) =>
				person(
					name,
					head,
					look,
					{ idle: does, idle2: breathe({ face: "content", thing: null }) },
					{ maozi: { hat: undefined } },
				)
					.at(-305 + (i % 6) * 122, i < 6 ? 30 : -255)
					.scaled(look.build === "small" ? 0.78 : 0.62),
			),
			thing("si_ji", icon("loudspeaker", 110)).at(0, 470),
		],
		tray: { columns: 6 },
		speaker: "",
		bubbles: [bubble("si_ji", 0, 405, { below: true })],
		items: {
			mhq: {
				look: "fire-extinguisher",
				onto: "ren13",
				hint: "有人手里在冒烟",
				says: [["ren13", "咳咳咳！我戒！我现在就戒！"]],
			},
			wazi: {
				look: "socks",
				onto: "ren3",
				hint: "谁的脚在外面透气？",
				says: [["ren3", "谢谢……车里怎么突然香了？"]],
			},
			tandong: {
				look: "tumbler-glass",
				onto: "ren9",
				hint: "大爷嗓子不舒服，想吐",
				says: [["ren9", "喝口水，咽下去了。地板谢谢你。"]],
			},
			shouji: {
				look: "headphone",
				onto: "ren12",
				hint: "全车都听见她的电话了",
				says: [["ren12", "原来有这种东西！刚才谁听见了？"]],
			},
			naizui: {
				look: "baby-bottle",
				onto: "ren5",
				hint: "最小的那位在抗议",
				says: [["ren5", "咕嘟咕嘟……好车。"]],
			},
			maozi: {
				look: "hook",
				onto: "ren6",
				hint: "高帽子挡住了后面的人",
				says: [["ren6", "挂起来！后面的人：哇，有窗户！"]],
			},
			cezhi: {
				look: "ticket",
				onto: "ren8",
				hint: "箱子也占了一个座位",
				says: [["ren8", "箱子也要买票？那我抱着它！"]],
			},
			yinxiang: {
				look: "bell-with-slash",
				onto: "ying_xiang",
				hint: "广场舞跳到车上来了",
				says: [["ying_xiang", "静音也能跳！一二三四……"]],
			},
			jinlianzi: {
				look: "candy",
				onto: "ren4",
				hint: "一开口，三排人都晕",
				says: [["ren4", "薄荷糖？你是说我话多……还是蒜多？"]],
			},
			anquanchui: {
				look: "video-game",
				onto: "ren2",
				hint: "安全锤不是玩具",
				says: [["ren2", "这个好玩！锤子还给你。"]],
			},
			jiao: {
				look: "running-shoe",
				onto: "ren14",
				hint: "他把扶手当健身房",
				says: [["ren14", "要锻炼？下车跑步更好！"]],
			},
			paopaotang: {
				look: "roll-of-paper",
				onto: "ren11",
				hint: "泡泡糖吃完，别粘在座位上",
				says: [["ren11", "包好了！差点粘在叔叔头上。"]],
			},
		},
		voices: {
			si_ji: "man",
			ren13: "man",
			ren3: "man",
			ren9: "oldMan",
			ren12: "woman",
			ren5: "baby",
			ren6: "woman",
			ren8: "woman",
			ying_xiang: "oldWoman",
			ren4: "man",
			ren2: "boy",
			ren14: "man",
			ren11: "girl",
		},
		lines: {
			1: ["si_ji", "各位乘客，本车……已经不想开了。"],
			9: ["si_ji", "谢谢大家！现在告诉你们一个消息：坐错车了。"],
			1001: effect("spray", "4188_foam"),
			1002: effect("click", "4188_off"),
		},
	}),
}));
