/**
 * A map of the world in half degrees, from 74° north to 56° south. Each line is a row from west to east. It contains
 * the lengths of its sections, which alternate between water and land, starting with water. Based on the public maps of
 * Natural Earth.
 */
export const LAND = `34 g k 2 8 8 4 9 6 5 8 1 1d 1p 1 9 45 7 1i 1 1 3 1 16 2 2 1 2 2 1 1j 4
33 g 2 3 c 1 3 3 8 5 5 8 5 6 2 8 1 8 16 1m 2 4 4a 5 s 3 i b 1 13 4 l a a s 2
32 d 1 7 2 4 3 2 2 5 6 2 2 7 3 3 2 2 5 6 2 a 1d 2 1 1k 1 8 45 6 r 7 5 1 7 1 2 1t 1 v o 2
31 c 3 j 1 6 8 9 3 2 8 7 3 8 2 4 1 5 13 1r 2 2 45 6 q 8 5 1 5 4 4 2k 1 2 j a 2 8
33 8 3 m 1 6 a 5 3 3 8 8 1 l 2 1 10 4 1 1q 43 8 q 8 2 4 1 b 2 1 1 2k 6 1 d b 2 6
0 5 15 2 1t 3 a p g 7 9 6 2 r y 1 1 1j 2 6 44 1 1 5 m b 2 5 4 9 1 2l 5 b 1 r 1j 2
14 1 1 d 1x s f 8 7 10 1 3 t 3 3 1b 1 4 3 5 2h 1 2 2 1 1 1 2 1 2 1e 6 k a 3 i 1 48
11 r 15 1 n 5 1 m a a a f 1 i 2 1 r 2 1 1g 2 3 2l 2 1 3 1 b 1j 2 f b 3 h 1 4a
y 17 j 3 1 7 3 1 3 3 9 t 1 2 5 2 4 6 e 3 7 2 5 i 1 1 o 6 1 1 1 1i 2c 2 1 j 1 2 1 3 1h 6 9 b 2 4t g 3 2 c
x 1e 5 7 1 q a e 1 9 7 5 3 1 1 5 3 1 7 8 5 1 2 1 3 i v 1g 2c z 1 1 q 3 l 9 6 9 3 59 5 h
0 2 q 2v 2 9 4 3 7 1 6 6 4 6 1 4 6 7 a 1 3 c z 1e 29 4 2 14 m 1 8 2 8 3 2 d 4 8 3 5 1 4n 1 11
0 5 n 2u d 2 2 3 d 4 4 c 3 1 1 7 c 3 3 d 1 1 r 1 1 17 2f 1 1 1 2 1a a 4 9 6 1 1 1 10 3 6 1 5o
0 9 m 2s 5 5 3 b 3 3 1 2 2 2 1 f 3 9 9 5 5 g m 1 2 1 1 10 2o 1f 7 3 7 1c 4 5u
0 a m 34 1 14 1 b 9 1 9 i i 15 2q 1f 6 3 5 1c 4 5w
0 a 2 5 i 31 1 1a 1 4 i n h 12 2n 13 2 e 7 1d 2 3 3 5y
0 1 1 i 8 4 6 46 2 1 k e 2 8 i v 1 4 p 2 b 3 1k 1 1 14 6 6 4 3 1 7k
0 1 2 g 6 4b 2 5 1 3 m b 5 6 j 3 1 r s 4 2 c 1i k 4 l b 7r
0 1 7 7 c 4e 3 4 d l 4 3 m p z i 1h h 8 i b 7s
b 3 d 9 2 43 2 8 9 6 1 g 1 1 r 1 3 j x 1 2 h 1f j 7 l 3 5 2 7i 1 2 1 4
12 42 3 a 9 1 7 f s k 1 1 11 d 1g l 6 o 4 7t
12 3t 1 4 6 6 3 4 g g q m 14 6 1g 1 1 m 5 8n
j 4 c 40 a 1 d 2 c 7 2 4 s k 2q m 6 8q
u 41 i 3 m 1 2 5 3 1 t h 2q m 6 8o 1 4
t 41 j 1 6 1 3 6 1 3 9 5 x e 1z 1 o o 8 7v 2 o
s 41 r 1 3 c 19 e 2n p 8 7k 6 5 2 k
t t 2 34 x c 1a c 2n o 9 7i 7 3 5 h
u 1 2 n 1 6 4 2w y g 17 1 3 7 2n p 8 7h 8 1 5 h
q 3 2 o 2 9 5 2s y g 2 1 6 1 12 2 1 2 2b 1 c r 2 1 4 7 7 70 e 7 2 1 6 1
10 i 2 4 i 2 1 2h z g 8 3 3u 1 1 q j 70 d 5
10 g 4 2 o 2g y h 8 4 3t 1 1 9 1 f a 6m 7 1 b 6 a 6
10 1 4 1 1 2 1 7 v 3 1 2b 1 1 u h 1 2 4 7 3t 8 3 c d 6l z 6 2 1
19 7 2 2 w 2 1 2b v t 34 1 2 4 k 4 6 a b 1 4 6g 10 7
19 4 3 3 x 1 2 1 1 2a v u 35 3 v a 4 1 b 6f y c
17 4 4 3 y 2 1 1 1 2a w t 33 9 n 2 3 9 3 1 6 3 3 6d 10 c
16 3 19 2 3 2g o u 33 7 m 4 4 9 8 6j z e
13 4 1b 1 2 1 1 2h h 2 4 u 34 6 l 6 4 6 a 6i 10 f
10 4 1h 2 2 2i j x 30 1 2 6 k 4 4 1 1 2 e 6g 11 d
y 2 2 1 1i 2s b z 1 1 2w 1 4 7 k 2 1 5 4 1 c 6e 13 d
v 3 1o 1 5 2o 5 17 2r 6 4 4 k 3 2 2 b 2 3 6f 4 1 z d b 1
2s 2n 6 16 2p 9 4 6 j 4 2 2 6 6q 3 1 1 1 5 1 q 8
q 1 1v 1 4 2p 6 12 2 5 2l 8 6 6 h b 1 6u 2 4 4 1 q 8
n 1 1z 1 5 1 1 2l 6 1a 2l 7 3 a a 7k 1 2 q 8
2o 1 4 1 1 2l 2 1 3 1a 2l 7 4 b 6 7m 1 3 p 5
b 1 2d 1 7 2j 7 1a 2i 8 4 c 6 7p r 4
5 2 2p 2n 3 19 2l 3 7 c 6 7m 2 3 q 3
2x 2n 1 16 3 2 2y 9 3 7n 3 3 q 2
2v 2 2 3r 4 2 2v 7 5 7q 3 3 p 1
2w 3g 5 1 2 4 5 2 2u 1 2 1 a 7q 3 4 m 2
2y 4 2 36 6 2 a 2 1 1 35 7s 3 4
30 4 2 32 a 2 8 5 1 3 2w 7w 3 2 2 1
32 3 2 2z 2 7 c 9 2t 1 3 7v 4 2
33 1 3 2y 1 9 b b 2q 81 4 1
33 3 1 2x 1 9 b a 2 2 2q 7y 5 1
34 3a j 1 2 2 2u 29 1 5k 6 2
34 3a 1 1 6 1 e 1 2u 26 3 5k 7 3
35 2t 1 g 2 2 2 3 3a 1r 2 8 6 5j 8 1
34 3e 3 1 1 1 3a s 1 x 6 4 6 5j o 1
34 2r 1 g 4 6 3c q 3 w 7 7 1 5k 9 2 b 1
34 36 3 5 3g r 5 s 9 2 6 5i b 2 8 1
34 32 6 3 3i k 2 6 5 r l 5e b 4 3 1
34 30 8 2 3j i 6 5 6 p m 5c c 7
33 30 3f p 4 2 8 7 6 m p 53 1 4 e 8
33 2z 3g o e 1 1 6 8 k r 50 3 1 d 8
33 2z 3h n b 2 4 6 9 i r 4y j 1 4 2
34 2z 3f o b 2 6 7 7 h 9 6 c 4x k 1
34 2u 3l l n 6 6 j 5 b 8 4x n 1
34 2u 3l j e 3 a 6 4 9 1 1 2 3 5 52 2 f l 3
33 2t 3m j g 2 b 4 2 1 2 6 1 3 4 58 3 d n 4
34 2s 3m i 5 2 a 2 d 1 6 7 6 57 4 4 2 6 p 4
34 2n 1 1 1 1 3m i i 2 d 2 7 6 5 56 5 1 7 4 p 4
35 2m 1 2 2n 1 z j w 1 9 4 8 51 g 5 n 4
36 2k 2 2 3o h w 2 a 1 2 3 4 53 e 7 m 3
38 2j 1 1 2s 1 w g r 5 b 1 1 3 7 55 3 1 b 5 k 4
37 2k 3r e n 1 7 3 d 3 9 53 2 5 9 5 i 5
38 2k 3v 5 2 1 b 4 1 b 7 1 p 6 2 6 1 1 1 4r 9 7 e 8
38 2k 3w 1 c k 12 1 5 3 4 4p c 6 7 1 5 9
39 2k 3v 1 a n 1e 4o d 6 d a
3a 2h 3x 3 1 1 4 p p 4 1 1 d 2 4 4n e 6 6 d 2 1
3b 2g 3w 10 16 2 5 4m f 1 a 5 1 3 2 2
3d 2b 3z x 1f 4q h 1 3 3 2 6
3g 26 3z 11 1d 4q i 1 1 1 3 4 2 1
3h 24 3y 13 1c 4r b 1 6 5 1 1
3h 23 3i 1 f 1a e 3 p 4s f 1 2 4
3i 21 3y 1e 9 6 o 4t i 2
3j 1z 3z 1e 9 a j 4v f 4
3j 3 4 1r 3z 1h 7 f 5 5 3 4v
3k 3 3 1r 3z 1k 4 5n
3k 3 3 19 1 1 2 1 4 9 40 78 1 1
3l 3 3 z 1 1 2 7 8 1 3 5 3y 39 4 3z
3m 4 2 y 8 2 1 1 c 4 3x 2e 1 3 1 q 5 3z
3n 3 2 x q 4 3h 1 d 2j 1 r 5 3x
3l 1 2 2 3 t t 4 3j 1 a 2h 1 u 6 3v g 1
3m 1 1 3 4 q t 5 3r 2l 4 r 6 3t
3n 5 3 q u 5 3p 2n 4 r 7 3r
3q 3 3 p v 4 3p 2n 4 s 7 3 1 1 2 3h h 1
3r 2 4 o v 4 3n 2p 5 r e 3h g 1
3s 1 4 p v 3 3n 2q 5 q 2 1 9 1 2 3g
3s 2 5 m x 1 3n 2s 4 r 1 1 8 2 9 3 1 1 6 2y
3s 3 5 l 12 1 3i 2s 4 t 6 4 l 2v 5 2
3t 3 5 k 13 1 3g 2u 4 t 5 5 l 2t 5 2
3v 2 5 j 4j 2v 6 13 k 2r 5 3
3w 1 6 h 4k 2v 6 15 j 2o 7 3
44 g s 9 a 1 37 2x 6 15 m 14 1 1c a 2
45 f r 2 3 7 3g 2y 5 16 i 6 1 11 2 17 e 1
45 g t 1 5 5 3d 30 4 15 k 5 1 y 5 14
46 f f 6 h 4 3b 30 4 14 m 4 1 t a v 5 1
1b 1 2t h d 7 i 4 3b 2z 5 12 o 1 4 s b s 7 1
45 h d 6 k 7 38 2y 6 10 1 1 s r d r
1c 2 2r i c 6 s 3 1 2 30 30 7 x u p h p 7 3
1c 1 2t i a 7 t 8 2x 30 7 y u o h p 5 4
48 g 9 8 u 8 2x 2z 7 w w n j n 6 4
4a h 1 c j 4 5 6 1 1 2 1 3 3 2r 31 6 u x m l n t 4
4d r 1a 1 2p 31 7 r z l m o s 3
4e p 41 32 7 p 10 j o p r 4
4h m 40 33 7 m 14 i o 3 1 1 1 k q 4
4j 7 1 c 1h 2 2h 33 8 j 16 f q 4 3 l p 3
4m 2 5 a 1 8 3r 34 6 j 17 e y m n 3
4u i 3c 1 d 35 6 i 19 c 10 m m 3
4v i 3o 39 4 d 1d c 10 m o 1
4w i 3o 39 3 c 1f b 10 m n 2 2 1
50 d 3q 39 1 1 1 8 1i b 10 m m 1 1 1 1 1 1 3
52 2 1 8 18 1 2g 3b 1 5 1m c 10 3 2 h m 2 4 1
55 8 3p 3c 1 2 1p a p 1 b 3 2 h n 1
56 7 n 2 31 3c 1r a 11 3 5 d o 1 3 2 1 2
57 6 m 2 34 39 f 1 1d 9 p 1 b 3 6 c q 1 5 1
58 4 k 4 3 4 2x 3b a 5 1e 8 11 2 7 c q 2 1 1 1 2
59 4 g e e 1 2l 39 3 b 1e 8 10 3 7 a s 1 1 1
58 5 g 7 1 b 3 4 2 1 2l 3n 1e 7 12 1 b 4 p 1 7 2
59 1 1 3 f 7 2 j 2o 3l 1f 5 2 1 10 1 c 3 o 1 7 1 2 1
5c 3 5 4 4 8 2 k 2n 3k 1g 6 1 2 z 3 a 2 o 1 9 1 4 1
5d 8 2 2 2 v 2o 3j 1g 3 4 2 y 4 z 1 e 3
5g 3 4 12 2l 3i 1i 2 4 3 y 4 19 7
5h 3 3 13 2l 3h 1o 3 z 2 18 3 1 5
5i 1 5 13 2l 3f 1p 4 z 2 x 1 9 1 3 3 1 1
5p 13 2l 3d 1q 4 10 3 u 2 d 3
5p 14 2m p 5 2h 1q 3 11 4 s 3 d 3
5p 1b 2g k a 2g 2v 4 r 5 d 1
5p 1e 2e c 1 4 d 2e 2l 4 7 5 p 8
5p 1f 2f 4 o 2d 2n 5 5 6 m 8
5p 1g 3d 26 2o 5 4 6 l 8
5q 1g 3b 1 1 24 2q 5 4 5 9 1 a 8
5p 1h 3e 22 2s 5 4 4 j 9
5o 1i 3e 21 2q 1 3 5 3 4 g d
5n 1k 3d 1z 2x 5 3 4 e e k 1
19 1 4c 1m 3b 1z 2z 6 3 2 b 1 2 e j 1
5m 1m 3b 1x 2y 1 3 7 d j 5 1 6 1 5 2
5k 1n 3c 1w 30 1 2 7 d i 4 9 6 2
5k 1n 1 1 3a 1v 35 6 1 1 b h k 1
4x 2 k 1m 2 4 38 1u 37 7 b h 4 1 f 1 6 1
4x 1 l 1s 1 2 34 1u 38 7 c g 4 1 6 1 7 3 6 5 3 1
5i 1s 1 5 32 1u 35 1 3 8 b e 5 2 1 3 h 6
5i 1r 1 9 30 1s 3a 8 2 1 8 d 6 5 5 1 a 1 3 4 4 2 1 2
5i 21 30 1r 39 1 2 8 a d 5 6 l 1 7 6
5k 23 2x 1o 3f a 2 1 4 d 5 3 1 2 k 1 1 3 3 b
5k 29 2s 1n 3f 9 c 2 1 5 6 3 1 3 7 2 3 4 4 5 1 e i 1
5i 2d 2r 1m 3g 8 h 2 1 1 6 2 1 3 8 1 7 1 4 1 1 k
5i 2e 2r 1k 3i 7 r 2 2 3 o k d 1 1 1
5h 2g 2r 1i 3l 5 r 2 2 1 t i c 2
5i 2j 2n 1i 1 1 3k 4 r 2 4 1 t h a 2
5i 2k 2m 1i 3p 1 1h 1 2 1 7 h 4 6 6 1
5i 2k 2n 1i 3p 4 1g 1 8 i 4 2 9 1
5k 2i 2n 1i 3o 6 4 2 19 1 9 g h 1
5l 2h 2o 1h 3q c 1g h k 1
5l 2h 2o 1h 3t 1 2 a n 1 9 1 d c 2 5 i 1 3 1
5m 2g 2p 1g 3z 9 f 4 p 3 2 7 5 4 i 2
5m 2g 2p 1g 47 1 1 1 1 3 3 4 6 4 r 6 6 4 o 1
5n 2e 2p 1h 4p 3 y 1 8 4 2 1 l 1
5n 2d 2q 1h 4g 2 6 3 19 5 k 2
5o 2c 2r 1h 4n 1 1e 4
5o 2a 2t 1i 4l 1 25 1
5p 29 2u 1h 51 1 1 1 j 2
5q 27 2v 1h 5 1 4t 2 3 2 h 2
5q 26 2v 1i h 1 4j 1 1 8 1 1 9 3
5r 25 2u 1j h 1 4i c b 3
5r 23 2v 1k h 2 4g c b 4
f 1 5c 22 2v 1k f 4 4g d a 4
5s 22 2v 1k f 4 48 3 4 d 1 1 9 4
5s 22 2u 1m d 5 46 6 3 c c 7
5u 20 2u 1l d 7 45 6 1 f b 8 16 1
5v 1z 2u 1l c 6 1 1 44 o a 8
5x 1x 2u 1k 9 b 43 1 1 q 8 8 19 1 m 1
5z 1v 2u 1j a a 42 1 1 u 5 9 19 1 k 1
61 1t 2t 1h c b 41 y 4 a
1p 1 4c 1s 2t 1f e b 41 1c 1r 2
63 1q 2v 1e e b 41 1d
63 1q 2w 1c f a 41 1e
63 1q 2w 1a i 9 41 1f
64 1o 2y 17 k 9 3z 1i
64 1n 2z 17 k 8 i 1 3e 1n
64 1n 30 17 i 9 3s 1t v 1 4 1
64 1m 31 17 h a e 1 3c 1u w 1
64 1m 32 17 g 9 3q 1x w 2
64 1l 34 16 g 9 3p 1y y 1
63 1l 35 16 g 9 3n 23
63 1g 3a 16 g 8 3p 22
63 1e 3c 16 g 8 3o 24
63 1b 3f 16 g 8 3o 25
63 1a 3g 15 i 6 3p 26 1 1
63 19 3i 11 m 3 3s 25 1 1
63 18 3j z 4j 26
63 18 3j 10 4g 1 1 26
62 19 3j 10 4h 27
62 19 3k z 4i 26
62 19 3k y 4j 27
62 19 3l x 4k 26
61 19 3n v 4l 26
61 18 3p t 4n 25
61 17 3q s 4o 25
61 14 1 2 3r r 4o 24
61 14 3u q 4p 24
61 14 3v o 4r 23
61 13 3w n 4s r 6 16
61 13 3x l 4t o c 12
61 12 3x k 4v j i 10
61 12 3x j 4w h l 6 1 r
60 11 40 f 4y h n 4 1 s
60 r 1 9 41 6 56 9 w 2 2 r
60 s 3 4 44 1 5c 5 y 1 3 1 1 p
5z u aw o 19 2
5z u as 2 3 m 1b 2
5y w ax l 1d 1
5y x ax k 1d 1 1 1
5x x ay k 1d 3
5x w b0 i 1f 3 2 2
5x v b3 6 1 5 1i 8
5x s d0 7
5y l d5 6
5x n d5 5
5x m d7 3
5w n bi 1 1o 3
5w i bn 8 1b 2 1 5
5x 1 1 f bo 7 1a 6
5w 1 1 j bm 5 1b 5
5w 1 1 g 2 1 bm 5 1a 5
5v 2 1 g bq 2 1a 5
7 1 5q f d1 8
5y f cz 7
5v 1 1 g cy 7
5w e d0 8
5x c d1 7
5u 2 1 c d2 5
5u g
5v h
5v 1 1 f
5u h
5u g
5u f 7l 1 1 1
5t f
5t 1 1 c
5u c
5u 1 1 a
5w a i 4
5u 1 1 9 1 1 h 1
5x 1 1 3 1 4
5y 2 1 1 1 4
5x 2 1 2 2 5
61 1 3 5 1o 1
63 1 1 9 1 1 1j 1
66 1 1 2
`;
