/*
 * Sets up a quarrel in which sixteen pieces of evidence, eight against each partner, are dragged
 * onto the list of the one to blame. Two builders made from `proof` turn a picture, a place, a
 * hint and a reproach into an entry of `items`, so the side of an entry follows from which builder
 * is called. Other entries are mere gestures, taps and one swipe, that open the door, the drawer,
 * the telephone or the account book on the way to a piece of evidence. The width of the anger
 * bars, `BAR`, comes from the level class, so drawing and game code share one measure.
 */
import type { Picture } from "../../engine";
import { BAR, Level4040 } from "../../game/subLevelCode4/Level4040";
import { combined } from "../kit/combined";
import { breathe, FOLDED_ARMS, give, hop, portrait, posing, rage, shiver } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { greasy } from "../kit/soiled";
import { bed, door } from "../kit/things";
import { compact } from "../kit/things/cosmetics";
import { closeButton } from "../kit/ui";
import { level } from "../level";
import { faultList } from "../scene/faultList";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { writtenCard } from "../scene/writtenCard";

/**
 * Where a piece of evidence lies in the room, or `undefined` if it has no place of its own there.
 * Six of the sixteen give a place and ten pass `undefined`. Two of those ten, `wa_zi` and
 * `fu_hao`, share their names with extra looks of the boy, who holds the socks and has the dots
 * over his head.
 */
type Place = readonly [number, number] | undefined;

/**
 * Some drawings serve twice, so a change shows in both places: `hotWater` is a piece of evidence
 * and, at 1.3 times its size, what the boy hands over in `4040_20`; `dots` is evidence and his
 * hat. `idols` sets its four heads in two columns and two rows by index: the remainder picks x -68
 * or 68, the halved index picks y 82 or -42, so index 3 lands at 68, -42.
 */
export default level(Level4040, () => {
	/** Taken the moment before she sneezed. */
	const photo = picture(
		{ name: "photo of her", tells: true },
		100,
		100,
		() =>
			box(0, 6, 100, 88, "#b8773f", 8) +
			box(9, 15, 82, 70, "#fff3d6", 3) +
			cutTo(9, 15, 82, 70, at(4, 8, markup(portrait("woman", 92, { face: "sick" })))),
	);
	/** Nothing but water, and it steams. */
	const hotWater = picture(
		"glass of hot water",
		100,
		110,
		() =>
			line("M34 30q-9 -9 0 -16t0 -13M52 30q-9 -9 0 -16t0 -13M70 30q-9 -9 0 -16t0 -13", "#7f9db3", 6) +
			line("M76 56Q98 56 94 76T72 90", "#8fb4cc", 8) +
			shape("M18 36H82L76 102Q74 108 66 108H34Q26 108 24 102z", "#cfe9f5") +
			shape("M21 50H79L74 99Q73 103 66 103H34Q27 103 26 99z", "#5bb8e6") +
			oval(50, 50, 29, 5, "#c4ebfa") +
			line("M30 60L33 94", "#ffffff", 5),
	);
	/** What was in the drain. */
	const hair = picture(
		"clump of hair",
		100,
		100,
		() =>
			disc(50, 50, 36, "#4a342c") +
			line(
				"M18 44q30 -34 62 2M20 62q26 22 58 -6M34 18q26 34 8 66M68 20q-20 28 4 58M10 30q18 6 22 28M88 70q-20 2 -30 -18M14 78q22 -4 30 -24M84 24q-16 4 -22 20",
				"#2e1f1a",
				4,
			) +
			line("M30 34q20 -14 40 2M34 70q18 8 34 -4", "#7a5a4a", 4),
	);
	/** He has rolled himself up in it, and the half of the bed that was hers. */
	const sheet = picture(
		"rolled bed sheet",
		130,
		90,
		() =>
			shape("M28 12H104Q128 22 126 48T102 84H26Q4 74 4 48T28 12z", "#8fc4ea") +
			line("M50 14Q66 46 48 82M78 14Q94 46 76 82", "#6ba5d2", 5) +
			oval(27, 48, 22, 36, "#d6ecfa") +
			line("M27 24Q44 34 40 52T24 66T18 46T30 40", "#6ba5d2", 5),
	);
	// The cover is a box of 54 by 96 whose middle is 50, 50, the point where the icon hangs, so a
	// rim of the given colour shows around the telephone. The colour goes into the picture's name,
	// which keeps the pink and the blue one apart. The pink one is drawn twice at nearly the same
	// spot: as `kan`, lying on the bed to be tapped, and as the evidence `shouji_nv`.
	const phoneIn = (cover: string) =>
		picture(
			`telephone in ${cover}`,
			100,
			100,
			() => box(23, 2, 54, 96, cover, 12) + hang(icon("mobile-phone", 88), 50, 50),
		);
	/** Its one drawer is as wide as the desk. */
	const deskWith = (open: boolean) =>
		drawing(
			{ name: `desk with its drawer ${open}`, stands: "on legs", carries: "on top" },
			170,
			150,
			() =>
				box(14, 12, 16, 138, "#9a6238", 4) +
				box(140, 12, 16, 138, "#9a6238", 4) +
				box(12, 14, 146, 56, "#b5743f", 4) +
				(open
					? box(24, 20, 122, 64, "#4a2f22", 4) + box(18, 76, 134, 44, "#e6ae78", 6)
					: box(20, 20, 130, 44, "#e6ae78", 6)) +
				line(open ? "M68 96q17 9 34 0" : "M68 40q17 9 34 0", "#7a4a2c", 8) +
				box(0, 0, 170, 18, "#d99a63", 7) +
				box(4, 2, 162, 5, "#f3c592", 3),
		);
	/** All the answer that she ever gets. */
	const dots = picture(
		{ name: "six dots", flies: true },
		150,
		90,
		() =>
			shape("M20 4H130Q146 4 146 20V50Q146 66 130 66H66L48 86L46 66H20Q4 66 4 50V20Q4 4 20 4z", "#ffffff") +
			times(6, (i) => disc(28 + i * 19, 35, 6, "#5a4a3a")),
	);
	/** As many of them as her telephone holds. */
	const idols = combined(
		picture(
			"screen",
			320,
			330,
			() => box(0, 0, 320, 330, "#2c2f45", 26) + box(14, 14, 292, 302, "#ffd3e0", 16),
		),
		...(["man-blonde-hair", "man-curly-hair", "man-red-hair", "person-beard"] as const).map(
			(head, i) =>
				[portrait(head, 116, { face: "sly" }), (i % 2) * 136 - 68, 82 - Math.floor(i / 2) * 124] as const,
		),
	);
	/** What is left of somebody's anger. */
	const anger = (who: string) => [
		thing(
			"",
			picture("track", BAR + 8, 14, () => box(0, 0, BAR + 8, 14, "#eadbc6", 7)),
		).at(14, 86),
		thing(
			`${who}Bar`,
			picture("anger", BAR, 8, () => box(0, 0, BAR, 8, "#f0563f", 4)),
		).at(14, 86),
		thing("", icon("fire", 28)).at(112, 90),
	];

	/** It goes onto the list, or to the culprit himself. */
	const proof =
		(culprit: string, other: string) =>
		(look: IconName | Picture, at: Place, hint: string, text: string) => ({
			look,
			onto: [`${culprit}List`, culprit],
			...(at ? { at } : {}),
			hint,
			says: [[other, text] as const],
		});
	// The culprit comes first and the one who complains second, so `his` entries are spoken by the
	// girl. `his("toilet", [0, -30], …)` gives `onto` as "boyList" and "boy", `at` as 0, -30, and
	// a line for "girl"; with `undefined` the key `at` is left out altogether instead of being
	// present and empty. The side is that of the fault, not of the owner: `shouji_nan` is his
	// telephone but goes through `hers`, because she is the one who searches it.
	const [his, hers] = [proof("boy", "girl"), proof("girl", "boy")];

	// Several entries of `items` form chains. The account book needs the drawer pulled down, the
	// book tapped and its card closed with `he_shang` before `zhang_ben` can be dragged; the pink
	// telephone is tapped open and "删掉" pressed before `shouji_nv`. The toilet waits at 0, -30,
	// within the doorway of 150 by 290 around 0, 15. The girl's line about eight against eight
	// holds as long as both builders are called eight times.
	return {
		row: {
			configId: 4040,
			levelName: "吵架清单",
			title: "小两口吵翻了！\n谁的毛病，贴到谁的清单上",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4040, {
			place: livingRoom({ only: [], wall: "#a9d3c4", ownLamp: true }),
			// Each list carries its own anger bar. Track and bar share the middle 14, 86, and as
			// the track is `BAR` + 8 by 14 and the bar `BAR` by 8, a rim of 4 shows at the ends
			// and 3 above and below. The names "girlBar" and "boyBar" tell the two bars apart,
			// while the track and the flame need no name. `kan_zhang` comes after the desk, so the
			// book lies in front of the drawer, at the very point 312, -56 where `zhang_ben` is
			// placed later in `items`.
			things: () => [
				higher(faultList("girl", portrait("woman", 60), "她的毛病", -238, 8).holding(...anger("girl")), 90),
				higher(faultList("boy", portrait("man", 60), "他的毛病", 238, 8).holding(...anger("boy")), 90),
				twoLooks("men", door({ width: 150, height: 290 }), door({ width: 150, height: 290, open: true }))
					.at(0, 15)
					.inSight(),
				twoLooks("chou_ti", deskWith(false), deskWith(true)).at(312, -70),
				thing("", bed({ width: 340, height: 200, blanket: "#fff3dc" })).at(-262, -52),
				thing("kan", phoneIn("#ff9dbb")).at(-312, -4).turned(-90).scaled(0.8),
				person(
					"girl",
					"woman",
					{ clothes: "frock", top: "#f58a7a" },
					{
						idle: posing({ ...FOLDED_ARMS, lean: 4, head: -6 }, { face: "angry", watches: "right" }),
						speak: hop(),
						"4040_shy": shiver(),
						"4040_19": breathe({ face: "tired" }),
						"4040_26": rage(),
					},
				)
					.at(-146, -312)
					.scaled(0.94),
				person(
					"boy",
					"man",
					{ clothes: "tshirt", top: "sky" },
					{
						idle: posing(
							{ handR: [112, 70], handL: [40, 30], lean: -4, head: 6 },
							{ face: "angry", watches: "left" },
						),
						speak: hop(),
						"4040_shy": shiver(),
						"4040_20": give({ thing: resized(hotWater, 1.3) }),
					},
					{ wa_zi: { holds: greasy(icon("socks", 110)) }, fu_hao: { hat: dots } },
				)
					.at(140, -312)
					.scaled(0.94),
				view("lu_xiang", "shan", idols, "删掉", thing("guan", closeButton(90)).at(150, 230)),
				thing("kan_zhang", icon("ledger", 76)).at(312, -56),
				writtenCard("zhang", "he_shang", ["三年前：打呼噜", "昨天：忘了洗碗", "明天：先记上"], {
					paper: "#f5d9a8",
				}),
			],
			tray: { columns: 5, cell: 92 },
			items: {
				wa_zi: his(
					greasy(icon("socks", 92)),
					undefined,
					"他手里的臭袜子，拖到他的清单上",
					"袜子穿三天，会自己站起来了！",
				),
				chuang_dan: his(
					sheet,
					[-300, -26],
					"床上卷着的床单，拖到他的清单上",
					"床单全卷走，他是春卷，我睡床板！",
				),
				men: { by: "tap" },
				wc_matong: his(
					"toilet",
					[0, -30],
					"点开中间的门，马桶拖到他的清单上",
					"马桶圈永远竖着，等谁敬礼呢？",
				),
				you_xi_ji: his("video-game", undefined, "游戏机拖到他的清单上", "他说最后一局！那是昨天说的。"),
				re_shui: his(hotWater, undefined, "热水杯拖到他的清单上", "我发烧，喝热水！我摔跤，也喝热水！"),
				chou_zhao: his(photo, undefined, "丑照片拖到他的清单上，他拍的", "九十九张美的，他偏拿这张当壁纸！"),
				kou_hong: his(
					"lipstick",
					undefined,
					"口红拖到他的清单上，他分不清",
					"我八支口红，他说：不都是红的？",
				),
				fu_hao: his(dots, undefined, "他头顶的省略号，拖到他的清单上", "我发一百个字，他回六个点！"),
				kuai_di: hers(
					"package",
					[-16, -266],
					"地上的快递，拖到她的清单上",
					"拆快递那么快，洗碗时手去哪儿了？",
				),
				hua_zhuang_pin: hers(
					compact(),
					undefined,
					"粉饼盒拖到她的清单上",
					"她说五分钟就好，我胡子都长出来了！",
				),
				yi_fu: hers("dress", undefined, "蓝裙子拖到她的清单上", "衣柜关不上了，她说没衣服穿！"),
				tou_fa: hers(hair, undefined, "那团头发拖到她的清单上", "下水道里捞出来的，够织件毛衣！"),
				ling_shi: hers(
					"french-fries",
					undefined,
					"薯条拖到她的清单上，她偷吃的",
					"她说不吃，然后吃光了我的！",
				),
				kan: { by: "tap" },
				guan: { by: "tap" },
				shan: { by: "tap" },
				shouji_nv: hers(
					phoneIn("#ff9dbb"),
					[-312, 2],
					"点开床上的粉手机，按“删掉”，再拖到她的清单上",
					"回收站里三百张帅哥，没有一张是我！",
				),
				chou_ti: { by: "down" },
				kan_zhang: { by: "tap" },
				he_shang: { by: "tap" },
				zhang_ben: hers(
					icon("ledger", 76),
					[312, -56],
					"抽屉往下划，账本点开、点叉，再拖到她的清单上",
					"记仇本！连明天的都记好了！",
				),
				shouji_nan: hers(
					phoneIn("#4f86d9"),
					[312, 40],
					"桌上的蓝手机，拖到她的清单上",
					"我的手机，她查得比警察还细！",
				),
			},
			voices: { girl: "woman", boy: "man" },
			lines: {
				1: ["girl", "日子没法过了！我要列清单！"],
				2: ["boy", "列就列！你那张，纸都不够！"],
				19: ["girl", "八条对八条……吵得嗓子疼。"],
				20: ["boy", "嗓子疼？多喝热水！"],
				23: ["boy", "别乱贴！这个可不怪我！"],
				24: ["girl", "哎！这个可不怪我！"],
				26: ["girl", "……第九条！！"],
				22: ["boy", "连明天的都记好了？！\n这本也得上清单！"],
				21: ["girl", "照片删光了！……呀，回收站里还有！"],
			},
		}),
	};
});
