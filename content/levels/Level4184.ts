/*
 * Describes a sorting level for a pirate and a nurse whose belongings are mixed, with a hat on a
 * shelf to be tapped after the pairs. Pairs, looks, lines and pictures go to `sharedDoor`, while
 * the hints are added beside its result. The hat and the ship are each drawn once and used in two
 * places.
 */
import type { Picture } from "../../engine";
import { Level4184 } from "../../game/subLevelCode4/Level4184";
import { icon } from "../kit/icons";
import { beach, hospital } from "../kit/places";
import { at, hang, markup, picture, shape, stand } from "../kit/shapes";
import { board, boat } from "../kit/things";
import { nurseCap } from "../kit/things/nurseCap";
import { level } from "../level";
import { type Share, sharedDoor } from "../scene/sharedDoor";
import { improves } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

export default level(Level4184, () => {
	// The pirate's thing comes first in each pair, the nurse's second, as in `first` and `second`.
	// The twelve pairs share their order with the first twelve hints, and the thirteenth hint is
	// about the hat. Reordering one list alone would make hints point at the wrong thing.
	const THINGS: readonly Share[] = [
		["pirate-flag", "adhesive-bandage"],
		["anchor", "syringe"],
		["parrot", "teddy-bear"],
		["gem-stone", "pill"],
		["world-map", "clipboard"],
		["telescope", "stethoscope"],
		["hook", "thermometer"],
		["sailboat", "ambulance"],
		["coin", "tooth"],
		["coconut", "red-apple"],
		["skull", "x-ray"],
		["crossed-swords", "lotion-bottle"],
	];

	// Used on the shelf and again as the hat in `found`, so what she gets back looks like what lay
	// there.
	const pirateHat = picture(
		"pirate hat",
		190,
		110,
		() =>
			shape("M6 92Q-6 40 40 34Q60 0 95 0T150 34Q196 40 184 92Q95 60 6 92z", "#2f2b3a") +
			shape("M6 92Q95 60 184 92L182 104Q95 74 8 104z", "#ffcf4a") +
			hang(icon("skull-and-crossbones", 56), 95, 44),
	);
	// Fills the finale at 1.7 times its size and also stands on the shelf in the hat's place.
	// `onShelf` takes the smaller of two ratios so that a picture fits within 200 by 150: the ship
	// gets 150 / 280, about 0.54, limited by height, and the hat 200 / 190, about 1.05, limited by
	// width.
	const ship = picture(
		"pirate ship",
		300,
		280,
		() =>
			hang(boat({ width: 300, height: 260, sail: "#3a3340" }), 150, 150) +
			hang(icon("pirate-flag", 80), 180, 36),
	);
	/** The shelf on the wall, and what stands on it. */
	const onShelf = (what: Picture) =>
		picture(
			`shelf with ${what.name}`,
			210,
			200,
			() =>
				stand(what, 105, 159, Math.min(150 / what.height, 200 / what.width)) +
				at(0, 156, markup(board({ width: 210 }))),
		);

	// "pai" is both the name given to `improves` and a voice, which lets the thing on the shelf
	// speak the second line. That string has to match in `find`, `voices` and `lines`.
	return {
		row: {
			configId: 4184,
			levelName: "海盗和护士",
			title: "海盗和护士的东西混在一起！\n点一下换位置，各拿各的",
			time: 300,
			tipType: "C",
			lists: ["变身改造"],
			isAi: 1,
		},
		...sharedDoor(Level4184, {
			place: hospital({ only: ["window"] }),
			way: "#a9cfcd",
			first: [
				"woman-red-hair",
				{
					clothes: "tshirt",
					top: "red",
					pattern: "stripes",
					bottom: "black",
					trim: "gold",
					holdsIn: "left",
				},
			],
			second: [
				"woman-blonde-hair",
				{ clothes: "uniform", top: "white", bottom: "white", trim: "sky", hair: "brown", hat: nurseCap },
			],
			things: THINGS,
			find: improves("pai", onShelf(pirateHat), onShelf(ship)).at(222, 200),
			found: { hat: pirateHat },
			finale: group(
				"bj2",
				thing("", beach({ only: ["island"] })),
				thing("", ship).at(0, 150).scaled(1.7),
			).hidden(),
			waiting: [
				["man-beard", { clothes: "tshirt", top: "red", pattern: "stripes", bottom: "black", hair: "black" }],
				["man", { clothes: "uniform", top: "white", bottom: "white", trim: "sky" }],
			],
			voices: { nv1: "woman", nv2: "girl", pai: "girl" },
			lines: [
				["nv1", "我的钩子呢？还有，谁动了我的帽子！"],
				["pai", "嘘！船长把我藏在帽子底下！"],
				["nv2", "这是海盗的！拿着查房，病人全跑光了！"],
				["nv1", "宝贝都在！护士小姐，上船玩吗？"],
				["nv2", "先别开船，你有三颗蛀牙。"],
				["nv1", "没人还我帽子！船不认我，开走了……"],
				["nv1", "头顶怎么凉飕飕的？"],
				["nv1", "哪儿来的风，专吹我脑门？"],
			],
		}),
		hints: [
			"让海盗站到黑旗那边，站反了就点一下",
			"让海盗站到船锚那边，站反了就点一下",
			"让海盗站到鹦鹉那边，站反了就点一下",
			"让海盗站到宝石那边，站反了就点一下",
			"让海盗站到地图那边，站反了就点一下",
			"让海盗站到望远镜那边，站反了就点一下",
			"让海盗站到铁钩那边，站反了就点一下",
			"让海盗站到帆船那边，站反了就点一下",
			"让海盗站到金币那边，站反了就点一下",
			"让海盗站到椰子那边，站反了就点一下",
			"让海盗站到骷髅头那边，站反了就点一下",
			"让海盗站到双剑那边，站反了就点一下",
			"点一下架子上的海盗帽，还给海盗",
		],
		card: { at: [0, -90], width: 730 },
	};
});
