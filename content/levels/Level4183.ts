/*
 * Describes a sorting level for a bride and an astronaut, whose mixed belongings are given as
 * pairs, and a curtain to be tapped at the end. The drawings and pairs are prepared first and
 * handed to `sharedDoor`, along with looks, voices and lines. The hints are a separate list that
 * has to follow the order of the pairs.
 */
import { Level4183 } from "../../game/subLevelCode4/Level4183";
import { icon } from "../kit/icons";
import { corridor, space } from "../kit/places";
import { at, faint, hang, markup, oval, picture, recolored, shape } from "../kit/shapes";
import { curtain } from "../kit/things";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { type Share, sharedDoor } from "../scene/sharedDoor";
import { improves } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

export default level(Level4183, () => {
	/** Ground for those who stand farther off. */
	const moonHill = picture(
		"hill on the moon",
		900,
		680,
		() =>
			shape("M0 130Q200 20 450 14Q700 20 900 130V680H0z", "#b9b5d6") +
			oval(120, 140, 52, 13, "#a29dc4") +
			oval(760, 120, 40, 10, "#a29dc4"),
	);
	// Serves as the base of `shut`, where the rocket is laid over it. The recolouring function
	// returns one colour whatever it is given, which flattens the rocket to a silhouette, and
	// `faint` then thins it to 0.22. At 240 wide and 80 from the left it leaves 80 on the right
	// too, so it is centred. `shut` and `open` are both 400 by 400, so exchanging them does not
	// shift the wall.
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
			hang(throughWindow({ width: 330, height: 350 }, [icon("rocket", 220), 0, -14]), 200, 206) +
			hang(curtain({ width: 400, height: 400, open: true }), 200, 200),
	);
	// In each pair the bride's thing comes first and the astronaut's second, matching `first` and
	// `second` below. Eleven pairs go with the first eleven hints; the twelfth is for the curtain.
	// A new pair needs its hint at the same position.
	const THINGS: readonly Share[] = [
		["ring", "ringed-planet"],
		["bouquet", "hammer-and-wrench"],
		["ribbon", "flying-saucer"],
		["lipstick", "battery"],
		["birthday-cake", "canned-food"],
		["red-heart", "radioactive"],
		["love-letter", "satellite"],
		["crown", "satellite-antenna"],
		["violin", "radio"],
		["kiss-mark", "star"],
		["clinking-glasses", "telescope"],
	];

	// `hints` and `card` stand after the spread, so they win over keys of the same name from
	// `sharedDoor`. The spoken `lines` are a plain list without keys, and inserting one shifts the
	// position of those after it.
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
			second: ["woman-astronaut", { clothes: "spacesuit", top: "white" }],
			things: THINGS,
			way: "#b04a58",
			find: improves("pai", shut, open).at(0, 110),
			finale: group(
				"bj2",
				thing("", space()),
				thing("", moonHill).at(0, -350),
				thing("", icon("rocket", 170)).at(0, 470),
				thing("", icon("wedding", 340)).at(0, 146),
			).hidden(),
			waiting: [
				["man", { clothes: "suit", top: "black", trim: "red", holds: icon("bouquet", 90) }],
				["man-astronaut", { clothes: "spacesuit", top: "white" }],
			],
			voices: { nv1: "woman", nv2: "girl" },
			lines: [
				["nv1", "我赶着结婚！箱子怎么和她混了？"],
				["nv2", "我赶着上天！可我的火箭停哪儿了？"],
				["nv1", "这是她的！拿着去结婚，婆婆会报警的。"],
				["nv2", "这是她的！带着上太空，外星人会笑我的。"],
				["nv1", "都齐了！糟糕，婚礼要迟到了！"],
				["nv2", "坐火箭，快！……哎呀，开过头了。"],
				["nv2", "晚了！窗帘一直没拉开，火箭自己飞走了！"],
				["nv2", "东西多了，火箭到底停哪儿了？"],
				["nv2", "火箭那么大，怎么会找不着？"],
			],
		}),
		hints: [
			"让新娘站到戒指那边，站反了就点一下",
			"让新娘站到花束那边，站反了就点一下",
			"让新娘站到蝴蝶结那边，站反了就点一下",
			"让新娘站到口红那边，站反了就点一下",
			"让新娘站到蛋糕那边，站反了就点一下",
			"让新娘站到红心那边，站反了就点一下",
			"让新娘站到情书那边，站反了就点一下",
			"让新娘站到皇冠那边，站反了就点一下",
			"让新娘站到小提琴那边，站反了就点一下",
			"让新娘站到唇印那边，站反了就点一下",
			"让新娘站到酒杯那边，站反了就点一下",
			"点一下墙上的窗帘，把它拉开",
		],
		card: { at: [0, -90], width: 730 },
	};
});
