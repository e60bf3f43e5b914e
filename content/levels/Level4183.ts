import { Level4183 } from "../../game/subLevelCode4/Level4183";
import { icon } from "../kit/icons";
import { corridor, space } from "../kit/places";
import { at, faint, hang, markup, picture, recolored } from "../kit/shapes";
import { curtain, windowFrame } from "../kit/things";
import { level } from "../level";
import { type Share, sharedDoor } from "../scene/sharedDoor";
import { improves } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

export default level(Level4183, () => {
	const drawn = curtain({ width: 400, height: 400 });
	/** Whatever stands behind it throws its shadow on it. */
	const shut = picture(
		"curtain with a shadow",
		400,
		400,
		() =>
			markup(drawn) +
			faint(
				0.22,
				at(
					80,
					84,
					recolored(markup(icon("rocket", 240)), () => "#7a2f24"),
				),
			),
	);
	/** The rocket has been waiting behind it all the time. */
	const open = picture(
		"open curtain",
		400,
		400,
		() =>
			hang(windowFrame({ width: 330, height: 350 }), 200, 206) +
			hang(icon("rocket", 220), 200, 220) +
			hang(curtain({ width: 400, height: 400, open: true }), 200, 200),
	);
	const THINGS: readonly Share[] = [
		["ring", "ringed-planet", "holds"],
		["bouquet", "hammer-and-wrench", "holds"],
		["ribbon", "flying-saucer", "hat"],
		["lipstick", "battery", "holds"],
		["birthday-cake", "canned-food", "holds"],
		["red-heart", "radioactive", "wears"],
		["love-letter", "satellite", "holds"],
		["crown", "satellite-antenna", "hat"],
		["violin", "radio", "holds"],
		["kiss-mark", "star", "wears"],
		["clinking-glasses", "telescope", "holds"],
	];

	return {
		row: {
			configId: 4183,
			levelName: "东西拿混了",
			title: "新娘和宇航员的东西混在一起！\n点一下，两人就换位置",
			time: 300,
			tipType: "C",
			lists: ["变身改造"],
			isAi: 1,
		},
		...sharedDoor(Level4183, {
			place: corridor({ seed: 4, only: ["sides"], wall: "#8fb3c4" }),
			first: ["woman-with-veil", { clothes: "gown", top: "white", trim: "gold" }],
			second: ["man-astronaut", { clothes: "spacesuit", top: "white" }],
			things: THINGS,
			way: "#b04a58",
			find: improves("pai", shut, open).at(0, 110),
			finale: group(
				"bj2",
				thing("", space()),
				thing("", icon("rocket", 270)).at(-30, 375),
				thing("", icon("wedding", 300)).at(200, 0),
			).hidden(),
			voices: { nv1: "woman", nv2: "man" },
			lines: [
				["nv1", "我赶着结婚！箱子怎么和他混了？"],
				["nv2", "我赶着上天！对了，谁帮我把窗帘拉开？"],
				["nv1", "这是他的！拿着去结婚，婆婆会报警的。"],
				["nv2", "这是她的！带着上太空，外星人会笑我的。"],
				["nv1", "都齐了！糟糕，婚礼要迟到了！"],
				["nv2", "坐火箭，快！……哎呀，开过头了。"],
				["nv2", "晚了！窗帘一直没拉开，火箭自己飞走了！"],
				["nv2", "东西多了，窗帘还没拉开！"],
				["nv2", "窗帘！谁帮我拉一下？"],
			],
		}),
		hints: [
			"结婚的人，手指不能空着",
			"待会儿，谁要背过身抛花？",
			"飞碟不配婚纱",
			"戴着头盔，口红涂给谁看？",
			"蛋糕上不了太空",
			"火箭加油，不加爱心",
			"情书可不是卫星发的",
			"在太空戴皇冠，会飘走的",
			"太空里，谁也听不见小提琴",
			"头盔上印个吻，就看不清路了",
			"失重的时候，千万别碰杯",
			"点一点墙上的窗帘，看看后面是什么",
		],
		card: { at: [0, -90], width: 730 },
	};
});
