#import <Foundation/Foundation.h>
#import <React/RCTHTTPRequestHandler.h>

/**
 * If a connection breaks before the answer, the system may send a request again by itself. By its documentation it only
 * does so where that changes nothing; it has no switch that would make sure. A body that is a stream can't be sent again
 * unless somebody hands out a new one, which React Native never does: the call fails, and the app tells what it knows.
 */
static NSURLRequest *sentOnce(NSURLRequest *request)
{
  if ([@[ @"GET", @"HEAD" ] containsObject:request.HTTPMethod]) {
    return request;
  }
  NSData *body = request.HTTPBody ?: [NSData data];
  NSMutableURLRequest *once = [request mutableCopy];
  once.HTTPBodyStream = [NSInputStream inputStreamWithData:body];
  // Without its length a stream goes out in chunks.
  [once setValue:@(body.length).stringValue forHTTPHeaderField:@"Content-Length"];
  return once;
}

@interface SendOnce : NSObject
@end

@implementation SendOnce

+ (void)load
{
  RCTSetCustomHTTPRequestInterceptor(^(NSURLRequest *request) {
    return sentOnce(request);
  });
}

@end
